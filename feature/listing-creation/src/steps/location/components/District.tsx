import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateDistrictResultAtom } from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { valueIn } from '../state/answers';
import { setDistrictsResultAtom, storedSubTypeAtom } from '../state/placeLists';
import * as places from '../state/places';
import { PlacesNotice } from './PlacesNotice';
import { placeOptionsOf } from './placePickerOf';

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
