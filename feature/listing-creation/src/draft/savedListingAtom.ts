import { FieldName, type ListingCreationEntity } from '@core/local-database';
import { succeededOr } from '@core/result';
import { invokerOf } from '@core/usecase';
import { atom } from 'jotai';
import { filter, firstValueFrom } from 'rxjs';
import { flowAtom } from '../base/flowAtom';
import { isSame } from '../base/isSame';
import { listingCreationIdAtom } from '../base/parameterAtoms';
import type { SavedListing } from '../data/listing/SavedListing';
import { LoadListingUseCase } from '../data/loading/LoadListingUseCase';
import { listingAtom } from './listingAtoms';
import { endPauses } from './state/pauses';
import { fieldsVisibilityAtom } from './visibility/fieldsVisibilityAtom';

/** The listing as the service has it, or a new one as the wizard opened with it. */
export const savedListingAtom = flowAtom<SavedListing | undefined>(undefined);

/** Takes the listing as it is now for what the service has. */
export const markSavedAtom = atom(null, (get, set, isCreated: boolean) => {
  const draft = get(listingAtom);
  const visibility = isCreated ? undefined : get(fieldsVisibilityAtom);
  if (draft) set(savedListingAtom, { draft, visibility });
});

/**
 * True while a save is on its way, and after one whose answer got lost: the service may have what the
 * agent has taken back since.
 */
export const isInDoubtAtom = flowAtom(false);

const answers = Object.values(FieldName) as (FieldName & keyof ListingCreationEntity)[];

/** What was emptied was never filled in. */
const given = (answer: unknown) => (answer === '' ? null : (answer ?? null));

const isChanged = (draft?: ListingCreationEntity, saved?: SavedListing) =>
  Boolean(draft && saved) &&
  answers.some((field) => !isSame(given(draft?.[field]), given(saved?.draft[field])));

/** Whether the agent has entered something that the service does not have yet. */
export const hasChangesAtom = atom(
  (get) => get(isInDoubtAtom) || isChanged(get(listingAtom), get(savedListingAtom)),
);

/** The same with what is being typed at this moment. */
export const lookForChangesAtom = atom(null, async (get) => {
  endPauses();
  const draftId = get(listingCreationIdAtom);
  if (!draftId) return false;
  const results = invokerOf(get)(LoadListingUseCase, undefined, draftId);
  const result = await firstValueFrom(results.pipe(filter(({ status }) => status !== 'loading')));
  return get(isInDoubtAtom) || isChanged(succeededOr(result, undefined), get(savedListingAtom));
});
