import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import { placeId } from '../places/placeId';
import type { ProjectAddress, ProjectDetails } from './ProjectDetails';
import { ProjectDetailsApi } from './ProjectDetailsApi';

interface Request {
  projectId: number | string;
  locale?: string;
}

export class ProjectDetailsRepository {
  constructor(private readonly api: ProjectDetailsApi) {}

  async getProjectDetails(projectId: number | string, language = 'en') {
    const searchParams = { property_id: projectId, language };
    const project = await this.api.get('v1/project', { searchParams }).json<ProjectDetails>();
    return { ...project, addresses: project.addresses?.map(readAddress) };
  }
}
injects(ProjectDetailsRepository, [ProjectDetailsApi]);

function readAddress(address: ProjectAddress): ProjectAddress {
  const levels = Object.entries(address.administrative_levels ?? {}).map(([level, place]) => [
    level,
    { ...place, code: placeId(place.code) },
  ]);
  return { ...address, administrative_levels: Object.fromEntries(levels) };
}

export class LoadProjectDetailsUseCase extends ObservableUseCase<[Request], ProjectDetails> {
  constructor(private readonly projects: ProjectDetailsRepository) {
    super();
  }

  execute({ projectId, locale }: Request) {
    return from(this.projects.getProjectDetails(projectId, locale)).pipe(map(success));
  }

  onException() {}
}
injects(LoadProjectDetailsUseCase, [ProjectDetailsRepository]);
