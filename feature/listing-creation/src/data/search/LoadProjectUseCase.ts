import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import { type ExcludeStateGroup, type FoundPlace, ProjectRepository } from './ProjectRepository';

interface ProjectSearch {
  /** What the agent has typed. */
  location: string;
  /** The groups of property types to leave out. */
  projectTypeGroupExclude: readonly string[];
  excludeStateGroup?: ExcludeStateGroup;
}

/** Finds projects and buildings by name. */
export class LoadProjectUseCase extends ObservableUseCase<[ProjectSearch], FoundPlace[]> {
  constructor(private readonly projects: ProjectRepository) {
    super();
  }

  execute({ location, projectTypeGroupExclude, excludeStateGroup }: ProjectSearch) {
    const found = this.projects.getPropertyListData(
      location,
      projectTypeGroupExclude,
      excludeStateGroup,
    );
    return from(found).pipe(map(success));
  }

  onException() {}
}
injects(LoadProjectUseCase, [ProjectRepository]);
