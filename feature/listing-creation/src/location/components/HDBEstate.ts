/*
 * Sets up the estate picker as data: the atoms it reads, writes and checks go through fieldOf to
 * the shared PickerField, so no component is written here.
 */
import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { fieldOf } from '../../steps/fields/fieldOf';
import { PickerField } from '../../steps/fields/PickerField';
import { validateHdbEstateResultAtom } from '../../steps/frame/checks/locationChecks';
import * as address from '../state/address';

/**
 * The estate atom holds an object, so valueAtom derives its code alone, which is the value the
 * picker works with.
 */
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
