/*
 * Decides whether the exact place is hidden, and lets the agent overrule it. The default applies
 * at once to what is shown, and is also written to the draft while autoSetMaskedLocationResultAtom
 * is in use.
 */
import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { EMPTY } from 'rxjs';
import { steadyAtom } from '../../../base/steadyAtom';
import { listingAtom } from '../../../draft/listingAtoms';
import { inputOf } from '../../../draft/state';
import { atomOfDraft } from '../../../draft/state/atomOfDraft';
import { malaysianLand } from '../../../draft/validation/propertySubTypes';
import { answerAtomOf } from './answers';
import { SetMaskedLocationUseCase } from './locationSetters';

/** Commercial property and land are not shown at their exact place, unless the agent wants it. */
const isMaskedByDefaultAtom = atom((get) => {
  const listing = get(listingAtom);
  // Only null counts as unanswered, so a stored false is respected. Once the default is saved as
  // true this turns false, which keeps it from being written again.
  if (!listing || listing.maskedLocation !== null) return false;
  return listing.projectCategoryTypeCode === 'C' || malaysianLand.includes(listing.propertySubType);
});

const storedMaskAtom = answerAtomOf(FieldName.MaskLocation);
export const maskedLocationAtom = steadyAtom((get) => {
  const { value, isFieldVisible } = get(storedMaskAtom);
  // A default that does not apply becomes undefined, not false, so it does not look like the
  // agent's own refusal.
  return { value: value ?? (get(isMaskedByDefaultAtom) || undefined), isFieldVisible };
});

export const [setMaskedLocationActionAtom, setMaskedLocationResultAtom] =
  inputOf(SetMaskedLocationUseCase);

/** Stores the default while it is read. */
export const autoSetMaskedLocationResultAtom = atomOfDraft((listingId, invoke, get) =>
  get(isMaskedByDefaultAtom) ? invoke(SetMaskedLocationUseCase, { listingId, value: true }) : EMPTY,
);
