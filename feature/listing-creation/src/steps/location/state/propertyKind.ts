import { marketOf } from '@core/env';
import { FieldName, type ReferenceDataEntity } from '@core/local-database';
import { atom, type Getter } from 'jotai';
import { Subject } from 'rxjs';
import { ProjectType } from '../../../base/ProjectType';
import { steadyAtom } from '../../../base/steadyAtom';
import * as checks from '../../../draft/checks/locationChecks';
import { isActiveListingAtom, isPastListingAtom, listingAtom } from '../../../draft/listingAtoms';
import { optionsOf } from '../../../draft/locationReferences';
import {
  buildProfileAtom,
  fieldVisibiltyFamily,
  inputOf,
  withoutLongTerms,
} from '../../../draft/state';
import { isFilled } from './answers';
import * as setters from './locationSetters';
import { type Code, setPropertySubTypeSubject, setPropertyTypeSubject } from './subjects';

export { setPropertySubTypeSubject };

/** Outside Singapore, what cannot be listed under a typed name, and what cannot be let by the room. */
const excludedKindsAtom = steadyAtom((get) => {
  const listing = get(listingAtom);
  const isTyped = listing?.projectType === ProjectType.Unverified;
  if (!isTyped || marketOf(get(buildProfileAtom)) === 'sg') return { types: [], subTypes: [] };

  const isRoom = listing.listingTypeCode === 'RENT' && listing.unitDetailsRentalType === 'ROOM';
  return isRoom ? { types: ['N', 'L'], subTypes: ['BLAND'] } : { types: ['N'], subTypes: [] };
});

const allTypesAtom = optionsOf('propertyTypes');
const typeOptionsAtom = atom((get) => {
  const category = get(listingAtom)?.projectCategoryTypeCode;
  const excluded: string[] = get(excludedKindsAtom).types;
  const options = get(allTypesAtom).filter(
    ({ parentCode, code }) => parentCode === category && !excluded.includes(code),
  );
  return category === 'R' ? options.flatMap(withoutLongTerms) : options;
});

const allSubTypesAtom = optionsOf('propertySubtypes');
export const subTypeOptionsAtom = atom((get) => {
  const excluded: string[] = get(excludedKindsAtom).subTypes;
  return get(allSubTypesAtom).filter(({ code }) => !excluded.includes(code));
});

const unitTypeOptionsAtom = optionsOf('unitTypes');

const descriptionOf = (options: ReferenceDataEntity[], code: Code) =>
  options.find((option) => option.code === code)?.description;

export const [setPropertyTypeActionAtom, setPropertyTypeResultAtom] = inputOf(
  setters.SetPropertyTypeUseCase,
  checks.validatePropertyTypeAction,
  {
    input: setPropertyTypeSubject,
    isChecked: isFilled,
    add: (code, get) => ({ text: descriptionOf(get(typeOptionsAtom), code) }),
  },
);
export const [setPropertySubTypeActionAtom, setPropertySubTypeResultAtom] = inputOf(
  setters.SetPropertySubTypeUseCase,
  checks.validatePropertySubTypeAction,
  {
    input: setPropertySubTypeSubject,
    isChecked: isFilled,
    add: (code, get) => ({ text: descriptionOf(get(subTypeOptionsAtom), code) }),
  },
);
export const [setPropertyUnitTypeActionAtom, setPropertyUnitTypeResultAtom] = inputOf(
  setters.SetPropertyUnitTypeUseCase,
  checks.validatePropertyUnitTypeAction,
  { input: new Subject<Code>(), isChecked: isFilled },
);

const wasPosted = (get: Getter) => get(isActiveListingAtom) || get(isPastListingAtom);

/**
 * Takes over what the search says of a project: the agent has just read it there. What a listing was
 * posted as stays.
 */
export const takeKindActionAtom = atom(null, (get, set, name?: string) => {
  if (wasPosted(get)) return;
  const types = get(typeOptionsAtom).map(({ code }) => code);
  const subType = get(subTypeOptionsAtom).find(
    ({ description, parentCode }) => description === name && types.includes(parentCode ?? ''),
  );
  if (!subType) return;
  set(setPropertyTypeActionAtom, subType.parentCode);
  set(setPropertySubTypeActionAtom, subType.code);
});

export const propertyTypeAtom = atom((get) => ({ value: get(listingAtom)?.propertyType }));
export const propertyTypeUIAtom = steadyAtom((get) => ({
  ...get(propertyTypeAtom),
  options: get(typeOptionsAtom),
  hasError: get(checks.validatePropertyTypeResultAtom)?.status === 'failure',
  isActiveListing: wasPosted(get),
  isFieldVisible: get(fieldVisibiltyFamily(FieldName.PropertyType)),
}));

/** A sub-type of another property type is shown by its stored text until another one is picked. */
export const propertySubTypeUIAtom = steadyAtom((get) => {
  const listing = get(listingAtom);
  const type = get(propertyTypeAtom).value;
  const options = get(subTypeOptionsAtom).filter(({ parentCode }) => parentCode === type);
  const stored = options.length > 0 ? listing : undefined;
  const code = stored?.propertySubType ?? '';
  return {
    options,
    code,
    displayValue: descriptionOf(options, code) ?? stored?.projectPropertySubTypeText ?? '',
    hasError: get(checks.validatePropertySubTypeResultAtom)?.status === 'failure',
    isActiveListing: wasPosted(get),
    isFieldVisible: get(fieldVisibiltyFamily(FieldName.PropertySubType)),
  };
});

export const propertyUnitTypeUIAtom = steadyAtom((get) => {
  const code = get(listingAtom)?.propertyUnitType;
  const options = get(unitTypeOptionsAtom);
  return {
    value: descriptionOf(options, code) ?? code,
    options,
    hasError: get(checks.validatePropertyUnitTypeResultAtom)?.status === 'failure',
    isActiveListing: get(isActiveListingAtom),
    isFieldVisible: get(fieldVisibiltyFamily(FieldName.PropertyUnitType)),
  };
});
