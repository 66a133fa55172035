import { failure, type Result, succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { type Atom, atom } from 'jotai';
import { defer, filter, of, Subject, switchMap } from 'rxjs';
import type { FieldsVisibility } from '../../base/FieldsVisibility';
import { flowAtom, watchOpening } from '../../base/flowAtom';
import { listingCreationIdAtom } from '../../base/parameterAtoms';
import type { SavedListing } from '../../data/listing/SavedListing';
import { currentUserResultAtom } from '../../draft/resultAtoms';
import { savedListingAtom } from '../../draft/savedListingAtom';
import { SaveListingUseCase } from './SaveListingUseCase';

const saves = new Subject<FieldsVisibility>();

/** Saves the listing, for whoever reads a result of `saveListingFamily`. */
export const triggerSaveListingAtom = atom(null, (_get, _set, visibility: FieldsVisibility) =>
  saves.next(visibility),
);

const refuse = (message: string) => of(failure(new Error(message)));

const resultOfSave = () =>
  atomWithResult<Result<SavedListing>>((invoke, get) =>
    // A save that is still under way goes on while the next listing is saved.
    defer(() => saves.pipe(filter(watchOpening(get)))).pipe(
      switchMap((visibility) => {
        const draftId = get(listingCreationIdAtom);
        if (!draftId) return refuse('Listing Creation ID is required to save listing');
        const user = succeededOr(get(currentUserResultAtom), undefined);
        if (!user) return refuse('User ID is required to save listing');
        const hasOverlappedUser = Boolean(user.overlappedUserId);
        const saved = get(savedListingAtom);
        return invoke(SaveListingUseCase, draftId, user.id, hasOverlappedUser, visibility, saved);
      }),
    ),
  );

const results = new Map<string, Atom<Result<SavedListing> | undefined>>();

/** The result of the newest save, one for each visit to the save screen. */
export function saveListingFamily(visit: string) {
  const result = results.get(visit) ?? resultOfSave();
  results.set(visit, result);
  return result;
}

/** Its outcome counts no longer once the listing is saved again. */
export const followedSaveAtom = flowAtom({ stop: () => {} });

/** True while the listing is on its way to the service. */
export const isSavingAtom = flowAtom(false);

/** True once the listing was saved since the wizard was opened. */
export const hasSavedAtom = flowAtom(false);

/** True once the listing could not be saved. From then on the agent may leave without saving. */
export const isSaveRefusedAtom = flowAtom(false);
