import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import type { ProjectDetails } from './ProjectDetails';
import { ProjectDetailsApi } from './ProjectDetailsApi';

interface Request {
  projectId: number | string;
  locale?: string;
}

export class ProjectDetailsRepository {
  constructor(private readonly api: ProjectDetailsApi) {}

  getProjectDetails(projectId: number | string, language = 'en') {
    const searchParams = { property_id: projectId, language };
    return this.api.get('v1/project', { searchParams }).json<ProjectDetails>();
  }
}
injects(ProjectDetailsRepository, [ProjectDetailsApi]);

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
