import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateCityResultAtom } from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { setCitiesResultAtom, storedStateAtom } from '../state/placeLists';
import * as places from '../state/places';
import { PlacesNotice } from './PlacesNotice';
import { placePickerOf } from './placePickerOf';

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
