import { Loading, type Result } from '@core/result';
import { agentAtom, atomWithResult, type Invoke } from '@core/usecase';
import { atom } from 'jotai';
import type { Observable } from 'rxjs';
import { profileUseCase } from '../../data/profileUseCase';
import { type ActiveListingsFilter, initialFilter } from './ActiveListingsFilter';

export const ActiveListingsUseCase = profileUseCase((repository, filter: ActiveListingsFilter) =>
  repository.fetchActiveListings(filter),
);

export const ActiveListingClustersUseCase = profileUseCase(
  (repository, filter: ActiveListingsFilter) => repository.fetchActiveListingsClusters(filter),
);

/** A filter, and what it lets through. An equal filter that is written again asks again. */
function filteredAtoms<T>(
  fetch: (invoke: Invoke, filter: ActiveListingsFilter) => Observable<Result<T>>,
) {
  const writtenAtom = agentAtom({ filter: initialFilter });
  const filterAtom = atom(
    (get) => get(writtenAtom).filter,
    (_, set, filter: ActiveListingsFilter) => set(writtenAtom, { filter }),
  );
  const resultAtom = atomWithResult((invoke, get) => fetch(invoke, get(writtenAtom).filter), {
    initialValue: Loading,
  });
  return [filterAtom, resultAtom] as const;
}

export const [activeListingsActionAtom, activeListingsResultAtom] = filteredAtoms(
  (invoke, filter) => invoke(ActiveListingsUseCase, filter),
);

/** The markers of the maps, which have a filter of their own. */
export const [activeListingClustersActionAtom, activeListingClustersResultAtom] = filteredAtoms(
  (invoke, filter) => invoke(ActiveListingClustersUseCase, filter),
);
