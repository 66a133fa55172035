import { type Result, success } from '@core/result';
import { agentAtom } from '@core/usecase';
import { combineLatest, map } from 'rxjs';
import { FetchSaleSuggestionsUseCase } from '../services/useCases';
import { draftSectorAtom } from '../state';
import { queryAtom } from '../state/queryAtom';
import {
  mapCityNodeToSearchResult,
  mapNodeToSearchResult,
  type SearchResult,
} from './searchResults';

const SUGGESTIONS = 10;

/** What the agent has typed, once they pause. */
export const searchTextAtom = agentAtom('');

/** Cities first, then projects and addresses. */
export const suggestionsAtom = queryAtom((invoke, get) => {
  const query = get(searchTextAtom);
  const sector = get(draftSectorAtom);
  const ask = (type: 'CITY' | 'PROJECT') =>
    invoke(FetchSaleSuggestionsUseCase, {
      type,
      query,
      first: SUGGESTIONS,
      filters: { mySector: { eq: sector } },
    });
  return combineLatest([ask('CITY'), ask('PROJECT')]).pipe(
    map(([cities, projects]): Result<SearchResult[]> => {
      if (cities.status !== 'success') return cities;
      if (projects.status !== 'success') return projects;
      return success([
        ...(cities.data?.edges ?? []).map(({ node }, index) =>
          mapCityNodeToSearchResult(node, index),
        ),
        ...(projects.data?.edges ?? []).map(({ node }, index) =>
          mapNodeToSearchResult(node, index, sector),
        ),
      ]);
    }),
  );
});
