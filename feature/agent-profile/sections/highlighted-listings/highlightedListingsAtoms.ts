import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { profileUseCase } from '../../data/profileUseCase';
import { activeListingsAtoms } from '../../state/activeListingsAtoms';
import { agentProfileAtom } from '../../state/profileAtoms';

export const highlightedListingsAtom = atom((get) => get(agentProfileAtom)?.highlightedListings);

export const [getAllActiveListingsActionAtom, getAllActiveListingsResultAtom] =
  activeListingsAtoms();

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
