import { FieldName } from '@core/local-database';
import { type Atom, atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  validateAreaResultAtom,
  validateCityResultAtom,
  validateDistrictResultAtom,
  validateHdbEstateResultAtom,
  validateStateResultAtom,
  validateStreetResultAtom,
} from '../../../draft/checks/locationChecks';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import * as address from '../state/address';
import { isProjectVerifiedAtom, valueIn } from '../state/answers';
import {
  setCitiesResultAtom,
  setDistrictsResultAtom,
  setStatesResultAtom,
  storedStateAtom,
  storedSubTypeAtom,
} from '../state/placeLists';
import * as places from '../state/places';
import { PausedField } from './PausedField';
import { PlacesNotice } from './PlacesNotice';

interface PlacePicker {
  value: string | null | undefined;
  displayValue?: string | null;
  options: { id: string; name: string }[];
  isActiveListing: boolean;
}

/** The places of a list, as pickers offer them. */
export const placeOptionsOf = (placesAtom: Atom<PlacePicker['options']>) =>
  atom((get) => get(placesAtom).map(({ id, name }) => ({ code: id, description: name })));

/**
 * What a picker of places shows. What a posted listing says stays, and so does the place of the
 * project that was chosen.
 */
export function placePickerOf(
  pickerAtom: Atom<PlacePicker>,
  projectPlaceAtom: Atom<string | undefined> = atom(undefined),
) {
  const isClosedAtom = atom((get) => {
    const { value, isActiveListing } = get(pickerAtom);
    return Boolean(value) && (isActiveListing || get(projectPlaceAtom) === value);
  });
  return {
    valueAtom: valueIn(pickerAtom),
    displayAtom: atom((get) => get(pickerAtom).displayValue),
    optionsAtom: placeOptionsOf(atom((get) => get(pickerAtom).options)),
    isClosedAtom,
  };
}

export const State = fieldOf(PickerField, {
  ...placePickerOf(
    places.stateUIAtom,
    atom((get) => get(places.projectPlacesAtom)?.level1?.code),
  ),
  field: FieldName.State,
  permission: ListingEditPermissionsKey.State,
  title: 'location_state_title',
  testID: 'test-state',
  optionTestID: 'test-state-option-',
  input: [places.setStateActionAtom, places.setStateResultAtom],
  checkAtom: validateStateResultAtom,
  footer: <PlacesNotice listAtom={setStatesResultAtom} />,
});

export const City = fieldOf(PickerField, {
  ...placePickerOf(
    places.cityUIAtom,
    atom((get) => get(places.projectPlacesAtom)?.level2?.code),
  ),
  field: FieldName.City,
  permission: ListingEditPermissionsKey.City,
  title: 'location_city_title',
  testID: 'test-city',
  optionTestID: 'test-city-option-',
  input: [places.setCityActionAtom, places.setCityResultAtom],
  checkAtom: validateCityResultAtom,
  footer: (
    <PlacesNotice
      listAtom={setCitiesResultAtom}
      parentAtom={storedStateAtom}
      missingText="location_choose_state_first"
    />
  ),
});

export const District = fieldOf(PickerField, {
  field: FieldName.District,
  permission: ListingEditPermissionsKey.District,
  title: 'location_district_title',
  // The estate of a public flat says enough.
  isOptionalAtom: atom((get) => get(storedSubTypeAtom) === 'HDB'),
  testID: 'test-district',
  optionTestID: 'test-district-option-',
  valueAtom: valueIn(places.districtAtom),
  optionsAtom: placeOptionsOf(places.districtsListAtom),
  input: [places.setDistrictActionAtom, places.setDistrictResultAtom],
  checkAtom: validateDistrictResultAtom,
  footer: (
    <PlacesNotice
      listAtom={setDistrictsResultAtom}
      parentAtom={storedSubTypeAtom}
      missingText="location_choose_sub_type_first"
    />
  ),
});

export const Area = fieldOf(PausedField, {
  field: FieldName.Area,
  permission: ListingEditPermissionsKey.City,
  title: 'location_area_title',
  testID: 'test-area',
  placeholder: 'location_area_placeholder',
  isClosedAtom: isProjectVerifiedAtom,
  errorOf: (_finding, t) => t('location_area_error_message'),
  valueAtom: valueIn(address.areaAtom),
  input: [address.setAreaActionAtom, address.setAreaResultAtom],
  checkAtom: validateAreaResultAtom,
});

export const HDBEstate = fieldOf(PickerField, {
  field: FieldName.HdbEstate,
  permission: ListingEditPermissionsKey.HdbEstate,
  title: 'location_hdb_estate_title',
  testID: 'test-hdb-estate',
  optionTestID: 'test-hdb-estate-option-',
  valueAtom: atom((get) => get(address.hdbEstateAtom).code),
  input: [address.setHdbEstateActionAtom, address.setHdbEstateResultAtom],
  checkAtom: validateHdbEstateResultAtom,
  optionsAtom: address.hdbEstateOptionsAtom,
});

export const Street = fieldOf(PausedField, {
  field: FieldName.Street,
  permission: ListingEditPermissionsKey.Street,
  title: 'location_street_title',
  isOptionalAtom: trueAtom,
  testID: 'test-street',
  placeholder: 'location_street_placeholder',
  maxLength: 250,
  errorOf: (_finding, t) => t('location_street_error'),
  valueAtom: valueIn(address.streetAtom),
  input: [address.setStreetActionAtom, address.setStreetResultAtom],
  checkAtom: validateStreetResultAtom,
});
