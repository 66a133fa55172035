import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateHdbEstateResultAtom } from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import * as address from '../state/address';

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
