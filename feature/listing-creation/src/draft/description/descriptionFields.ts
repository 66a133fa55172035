/*
 * Joins the setters and validators of the description step into the actions and result atoms used
 * by the step and its screen. Each input is handed the check of its own text, so the check must be
 * declared above it. The same check actions are gathered in descriptionChecks for going on, and
 * the four for headlines and descriptions also feed the message that names the brands with wrong
 * texts.
 */
import { checkBy, checkOf, triggerOf } from '../state/checkOf';
import { inputOf } from '../state/inputOf';
import { ValidateDescriptionUseCase } from '../validation/ValidateDescriptionUseCase';
import { ValidateHeadlineUseCase } from '../validation/ValidateHeadlineUseCase';
import { ValidateReferenceNoteUseCase } from '../validation/ValidateReferenceNoteUseCase';
import { isCrossListedAtom } from './brandTabs';
import {
  SetDescriptionUseCase,
  SetHeadlineUseCase,
  SetReferenceNoteUseCase,
} from './descriptionSetters';

const wait = 300;
/**
 * SetHeadlineUseCase and SetDescriptionUseCase take a missing isPrimary as true, so without this
 * addition the second text would be written over the first.
 */
const secondary = { wait, add: () => ({ isPrimary: false }) };

export const [validatePrimaryHeadlineAction, validatePrimaryHeadlineResultAtom] = checkBy(
  (id, invoke) => invoke(ValidateHeadlineUseCase, { id }),
);
export const validatePrimaryHeadlineActionAtom = triggerOf(validatePrimaryHeadlineAction);
export const [setPrimaryHeadlineActionAtom, setPrimaryHeadlineResultAtom] = inputOf(
  SetHeadlineUseCase,
  validatePrimaryHeadlineAction,
  { wait },
);

/**
 * The second headline is passed as required only while isCrossListedAtom holds, hence checkBy with
 * its get rather than checkOf.
 */
export const [validateSecondaryHeadlineAction, validateSecondaryHeadlineResultAtom] = checkBy(
  (id, invoke, get) =>
    invoke(ValidateHeadlineUseCase, { id, isPrimary: false, isRequired: get(isCrossListedAtom) }),
);
export const validateSecondaryHeadlineActionAtom = triggerOf(validateSecondaryHeadlineAction);
export const [setSecondaryHeadlineActionAtom, setSecondaryHeadlineResultAtom] = inputOf(
  SetHeadlineUseCase,
  validateSecondaryHeadlineAction,
  secondary,
);

export const [validatePrimaryDescriptionAction, validatePrimaryDescriptionResultAtom] = checkBy(
  (id, invoke) => invoke(ValidateDescriptionUseCase, { id, isPrimary: true }),
);
export const validatePrimaryDescriptionActionAtom = triggerOf(validatePrimaryDescriptionAction);
export const [setPrimaryDescriptionActionAtom, setPrimaryDescriptionResultAtom] = inputOf(
  SetDescriptionUseCase,
  validatePrimaryDescriptionAction,
  { wait },
);

export const [validateSecondaryDescriptionAction, validateSecondaryDescriptionResultAtom] = checkBy(
  (id, invoke, get) =>
    invoke(ValidateDescriptionUseCase, {
      id,
      isPrimary: false,
      isRequired: get(isCrossListedAtom),
    }),
);
export const validateSecondaryDescriptionActionAtom = triggerOf(validateSecondaryDescriptionAction);
export const [setSecondaryDescriptionActionAtom, setSecondaryDescriptionResultAtom] = inputOf(
  SetDescriptionUseCase,
  validateSecondaryDescriptionAction,
  secondary,
);

export const [validateReferenceNoteAction, validateReferenceNoteResultAtom] = checkOf(
  ValidateReferenceNoteUseCase,
);
/**
 * The note has one version and no brand, so it needs neither isPrimary nor the wait of the other
 * texts.
 */
export const [setReferenceNoteActionAtom, setReferenceNoteResultAtom] = inputOf(
  SetReferenceNoteUseCase,
  validateReferenceNoteAction,
);
