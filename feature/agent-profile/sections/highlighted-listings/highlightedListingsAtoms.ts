import type { SearchParams } from '@core/http';
import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { switchMap, timer } from 'rxjs';
import { profileUseCase } from '../../data/profileUseCase';
import { GetAllActiveListingsUseCase } from '../../state/GetAllActiveListingsUseCase';
import { agentProfileAtom } from '../../state/profileAtoms';

export const highlightedListingsAtom = atom((get) => get(agentProfileAtom)?.highlightedListings);

/** A query waits for the next one, which takes its place. */
const patience = 300;

export const [getAllActiveListingsActionAtom, getAllActiveListingsResultAtom] = requestAtoms(
  (invoke, query: SearchParams) =>
    timer(patience).pipe(switchMap(() => invoke(GetAllActiveListingsUseCase, query))),
);

interface UpdateRequest {
  listingIds: number[];
}

export const UpdateHighlightedListingsUseCase = profileUseCase(
  (repository, request: UpdateRequest) => repository.updateHighlightedListings(request),
);

export const [updateHighlightedListingsActionAtom, updateHighlightedListingsResultAtom] =
  requestAtoms((invoke, request: UpdateRequest) =>
    invoke(UpdateHighlightedListingsUseCase, request),
  );
