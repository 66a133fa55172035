import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import type { ProjectDetails } from './ProjectDetails';
import { ProjectDetailsRepository } from './ProjectDetailsRepository';

interface Request {
  projectId: number | string;
  locale?: string;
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
