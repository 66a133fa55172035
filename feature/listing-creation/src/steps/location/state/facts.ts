/*
 * Supplies the step's questions on title and building with what they show and what they do. A
 * question reads its answer and visibility from the draft, takes its choices from the reference
 * lists where it has any, and gets an action and a result atom from inputOf. The action's value
 * goes to a setter from locationSetters, with a check where one is given, and the changed draft
 * feeds the reading atoms again.
 */
import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import * as checks from '../../../draft/checks/locationChecks';
import { listingAtom } from '../../../draft/listingAtoms';
import { optionsOf } from '../../../draft/locationReferences';
import { inputOf } from '../../../draft/state';
import { answerAtomOf, isFilled } from './answers';
import * as setters from './locationSetters';

// Title
export const tenureAtom = answerAtomOf(FieldName.Tenure);
export const tenureOptionsAtom = optionsOf('tenures');
/**
 * With isFilled as the condition, an undefined or blank tenure does not set off the check, while a
 * chosen one does.
 */
export const [setTenureActionAtom, setTenureResultAtom] = inputOf(
  setters.SetTenureUseCase,
  checks.validateTenureAction,
  { isChecked: isFilled },
);
/** The tenure of a known project is known, too. */
export const isTenureMandatoryAtom = atom((get) => {
  // Category 'R' without a verified project gives true, and the same category with one gives
  // false. A missing category becomes '', which is not in the list, so nothing is demanded before
  // the listing is there.
  const listing = get(listingAtom);
  const isAsked = ['R', 'C'].includes(listing?.projectCategoryTypeCode ?? '');
  return isAsked && !listing?.projectIsVerified;
});

export const leaseYearRemainingAtom = answerAtomOf(FieldName.LeaseYearRemaining);
export const [setLeaseYearRemainingActionAtom, setLeaseYearRemainingResultAtom] = inputOf(
  setters.SetLeaseYearRemainingUseCase,
  checks.validateLeaseYearRemainingAction,
);

export const titleTypeAtom = answerAtomOf(FieldName.TitleType);
export const titleTypesOptionsAtom = optionsOf('titleTypes');
export const [setTitleTypeActionAtom, setTitleTypeResultAtom] = inputOf(
  setters.SetTitleTypeUseCase,
  checks.validateTitleTypeAction,
  { isChecked: isFilled },
);

const storedLandTitleAtom = answerAtomOf(FieldName.LandTitleType);
/**
 * An empty string and null both become undefined, so readers have a single form of "no answer" to
 * handle.
 */
export const landTitleTypeAtom = atom((get) => {
  const { value, isFieldVisible } = get(storedLandTitleAtom);
  return { value: value || undefined, isFieldVisible };
});
export const landTitleTypesOptionsAtom = optionsOf('landTitleTypes');
export const [setLandTitleTypeActionAtom, setLandTitleTypeResultAtom] = inputOf(
  setters.SetLandTitleTypeUseCase,
  checks.validateLandTitleTypeAction,
);

const storedBumiLotAtom = answerAtomOf(FieldName.BumiLot);
/**
 * A draft without a status code counts as new, and so does the time before the listing is loaded.
 */
export const bumiLotAtom = atom((get) => {
  const { value, isFieldVisible } = get(storedBumiLotAtom);
  return {
    value: value || undefined,
    isNewListing: !get(listingAtom)?.statusCode,
    isFieldVisible,
  };
});
/**
 * The codes are strings, not booleans. 'null' is therefore a real, truthy answer that passes
 * through bumiLotAtom, unlike a question that was left open.
 */
export const bumiLotOptionsAtom = atom([
  { code: 'true', description: 'Yes' },
  { code: 'false', description: 'No' },
  { code: 'null', description: 'Do not specify' },
]);
export const [setBumiLotActionAtom, setBumiLotResultAtom] = inputOf(setters.SetBumiLotUseCase);

// Building
export const completionYearAtom = answerAtomOf(FieldName.CompletionYear);
/**
 * The year is turned into text before the test because isFilled trims a string: 2015 becomes
 * '2015' and is checked, undefined is not.
 */
export const [setCompletionYearActionAtom, setCompletionYearResultAtom] = inputOf(
  setters.SetCompletionYearUseCase,
  checks.validateCompletionYearAction,
  { isChecked: (year) => isFilled(year?.toString()) },
);

export const developerNameAtom = answerAtomOf(FieldName.DeveloperName);
export const [setDeveloperNameActionAtom, setDeveloperNameResultAtom] = inputOf(
  setters.SetDeveloperNameUseCase,
);

export const directionAtom = answerAtomOf(FieldName.Direction);
export const directionOptionsAtom = optionsOf('directions');
export const [setDirectionActionAtom, setDirectionResultAtom] = inputOf(
  setters.SetDirectionUseCase,
);

export const propertyFacilitiesAtom = answerAtomOf(FieldName.PropertyFacilities);
export const propertyFacilitiesOptionsAtom = optionsOf('amenities');
export const [setPropertyFacilitiesActionAtom, setPropertyFacilitiesResultAtom] = inputOf(
  setters.SetPropertyFacilitiesUseCase,
);
