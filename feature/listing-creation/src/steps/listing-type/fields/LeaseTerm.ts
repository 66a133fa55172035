import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { setLeaseTermActionAtom, setLeaseTermResultAtom } from '../state/listingTypeInputs';
import { leaseTermAtom } from '../state/listingTypeOptions';
import { listingTypeUIAtom } from '../state/listingTypeUIAtom';

export const LeaseTerm = fieldOf(PickerField, {
  field: FieldName.LeaseCode,
  permission: ListingEditPermissionsKey.LeaseTerm,
  title: 'lease_term',
  isOptionalAtom: trueAtom,
  testID: 'test-lease-term',
  optionTestID: 'test-lease-term-option-',
  valueAtom: atom((get) => get(listingTypeUIAtom).leaseCode),
  optionsAtom: leaseTermAtom,
  input: [setLeaseTermActionAtom, setLeaseTermResultAtom],
});
