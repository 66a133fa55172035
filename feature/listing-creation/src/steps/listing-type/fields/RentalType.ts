import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateRentalTypeResultAtom } from '../../../draft/checks/listingTypeChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { setRentalTypeActionAtom, setRentalTypeResultAtom } from '../state/listingTypeInputs';
import { rentalTypeAtom } from '../state/listingTypeOptions';
import { listingTypeUIAtom } from '../state/listingTypeUIAtom';
import { TilesField } from './TilesField';

export const RentalType = fieldOf(TilesField, {
  field: FieldName.UnitDetailsRentalType,
  permission: ListingEditPermissionsKey.RentalType,
  title: 'rental_type',
  testID: 'test-rental-type',
  valueAtom: atom((get) => get(listingTypeUIAtom).rentalTypeCode),
  optionsAtom: rentalTypeAtom,
  input: [setRentalTypeActionAtom, setRentalTypeResultAtom],
  checkAtom: validateRentalTypeResultAtom,
});
