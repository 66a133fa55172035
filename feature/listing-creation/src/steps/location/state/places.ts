import { FieldName } from '@core/local-database';
import { type Atom, atom } from 'jotai';
import { Subject } from 'rxjs';
import { ListingStatus } from '../../../data/listings-wrapper/codes';
import { TOWNSHIP_VALUE_OTHER } from '../../../data/places/map';
import * as checks from '../../../draft/checks/locationChecks';
import { isActiveListingAtom, listingAtom } from '../../../draft/listingAtoms';
import { primaryAddressAtom } from '../../../draft/projectAtoms';
import { fieldVisibiltyFamily, inputOf } from '../../../draft/state';
import { listingInTownshipAtom } from './address';
import { answerAtomOf, isFilled, isProjectVerifiedAtom } from './answers';
import * as setters from './locationSetters';
import * as lists from './placeLists';
import {
  type Code,
  setCitySubject,
  setDistrictSubject,
  setRegionSubject,
  setStateSubject,
} from './subjects';

export const [setStateActionAtom, setStateResultAtom] = inputOf(
  setters.SetStateUseCase,
  checks.validateStateAction,
  { input: setStateSubject, isChecked: isFilled },
);
export const [setCityActionAtom, setCityResultAtom] = inputOf(
  setters.SetCityUseCase,
  checks.validateCityAction,
  { input: setCitySubject },
);
export const [setTownshipActionAtom, setTownshipResultAtom] = inputOf(
  setters.SetTownshipUseCase,
  undefined,
  { input: new Subject<Code>() },
);
export const [setDistrictActionAtom, setDistrictResultAtom] = inputOf(
  setters.SetDistrictUseCase,
  checks.validateDistrictAction,
  { input: setDistrictSubject, isChecked: isFilled },
);
export const [setRegionActionAtom, setRegionResultAtom] = inputOf(
  setters.SetRegionUseCase,
  undefined,
  { input: setRegionSubject },
);

type Places = { id: string; name: string }[];

/** A picker of places as the screen shows it. What is not in its list is shown by its code. */
const pickerAtomOf = (field: 'state' | 'city' | 'township', optionsAtom: Atom<Places>) =>
  atom((get) => {
    const value = get(listingAtom)?.[field];
    const options = get(optionsAtom);
    return {
      value,
      displayValue: options.find(({ id }) => id === value)?.name ?? value,
      options,
      isActiveListing: get(isActiveListingAtom),
      isProjectVerified: get(isProjectVerifiedAtom),
      isFieldVisible: get(fieldVisibiltyFamily(field)),
    };
  });

const statePickerAtom = pickerAtomOf('state', lists.sortedPlacesIn(lists.setStatesResultAtom));
const cityPickerAtom = pickerAtomOf('city', lists.sortedPlacesIn(lists.setCitiesResultAtom));

const sortedTownshipsAtom = lists.sortedPlacesIn(lists.setTownshipsResultAtom);
const townshipPickerAtom = pickerAtomOf(
  'township',
  atom((get): Places => [...get(sortedTownshipsAtom), TOWNSHIP_VALUE_OTHER]),
);

export const stateAtom = atom((get) => {
  const listing = get(listingAtom);
  return { value: listing?.state, text: listing?.stateText };
});
/** The text of a project names its state, also where the list does not hold it. */
export const stateUIAtom = atom((get) => {
  const picker = get(statePickerAtom);
  return {
    ...picker,
    displayValue: get(stateAtom).text || picker.displayValue,
    hasError: get(checks.validateStateResultAtom)?.status === 'failure',
  };
});

export const cityUIAtom = atom((get) => ({
  ...get(cityPickerAtom),
  hasError: get(checks.validateCityResultAtom)?.status === 'failure',
}));

export const townshipAtom = atom((get) => ({ value: get(listingAtom)?.township }));
/** A township that has been picked meanwhile, or is not asked for, is not missing. */
export const townshipUIAtom = atom((get) => {
  const picker = get(townshipPickerAtom);
  const isListingInTownship = get(listingInTownshipAtom).value;
  const isAsked = picker.isFieldVisible && !picker.isProjectVerified && !isListingInTownship;
  return {
    ...picker,
    isListingInTownship,
    hasError:
      isAsked && !picker.value && get(checks.validateTownshipResultAtom)?.status === 'failure',
  };
});

export const districtAtom = answerAtomOf(FieldName.District);
export const districtsListAtom = lists.placesIn(lists.setDistrictsResultAtom);

/** The state of the draft is not among those that the agent's package offers. */
const isStateOutsideGroupAtom = atom((get) => {
  const { value } = get(stateAtom);
  if (!value || !get(lists.locationGroupFilterAtom)) return false;
  const { options } = get(statePickerAtom);
  return options.length > 0 && !options.some(({ id }) => id === value);
});
const isOutsideGroupAs = (status: ListingStatus, isVerified: boolean) =>
  atom(
    (get) =>
      get(listingAtom)?.statusCode === status &&
      get(isProjectVerifiedAtom) === isVerified &&
      get(isStateOutsideGroupAtom),
  );
export const shouldShowNkvKvStateModalAtom = isOutsideGroupAs(ListingStatus.Delisted, false);
export const shouldAutoClearNkvKvDraftStateAtom = isOutsideGroupAs(ListingStatus.Draft, false);
export const shouldAutoClearNkvKvDraftVerifiedLocationAtom = isOutsideGroupAs(
  ListingStatus.Draft,
  true,
);

/** The places of the chosen project, which are not for the agent to change. */
export const projectPlacesAtom = atom((get) =>
  get(isProjectVerifiedAtom) ? get(primaryAddressAtom)?.administrative_levels : undefined,
);
