import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import { type ExcludeStateGroup, type FoundPlace, ProjectRepository } from './ProjectRepository';

interface LocationSearch {
  searchText: string;
  excludeStateGroup?: ExcludeStateGroup;
}

/** Finds states, cities and townships by name. */
export class LoadLocationSuggestionsUseCase extends ObservableUseCase<
  [LocationSearch],
  FoundPlace[]
> {
  constructor(private readonly projects: ProjectRepository) {
    super();
  }

  execute({ searchText, excludeStateGroup }: LocationSearch) {
    const found = this.projects.getLocationSuggestions(searchText, excludeStateGroup);
    return from(found).pipe(map(success));
  }

  onException() {}
}
injects(LoadLocationSuggestionsUseCase, [ProjectRepository]);
