import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { setMaintenanceFeeActionAtom, setMaintenanceFeeResultAtom } from '../state/priceInputs';
import { priceUIAtom } from '../state/priceUIAtom';
import { MoneyField } from './MoneyField';

export const MaintenanceFee = fieldOf(MoneyField, {
  field: FieldName.PriceMaintenanceFee,
  permission: ListingEditPermissionsKey.MonthlyMaintenanceFee,
  title: 'maintenance_fee',
  isOptionalAtom: trueAtom,
  testID: 'test-maintenance-fee',
  valueAtom: atom((get) => get(priceUIAtom).maintenanceFee),
  input: [setMaintenanceFeeActionAtom, setMaintenanceFeeResultAtom],
  maxLengthAtom: atom((get) => get(priceUIAtom).maintenanceFeeInputLength),
});
