import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { profileUseCase } from '../../data/profileUseCase';
import { listingPagesAtoms } from '../../state/listingPagesAtoms';
import { agentProfileAtom } from '../../state/profileAtoms';

export const highlightedListingsAtom = atom((get) => get(agentProfileAtom)?.highlightedListings);

export const [getAllActiveListingsActionAtom, getAllActiveListingsResultAtom] = listingPagesAtoms();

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
