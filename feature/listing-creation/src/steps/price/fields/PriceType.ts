import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { setPriceTypeActionAtom, setPriceTypeResultAtom } from '../state/priceInputs';
import { priceTypeAtom } from '../state/priceTypeAtom';
import { priceUIAtom } from '../state/priceUIAtom';

export const PriceType = fieldOf(PickerField, {
  field: FieldName.PriceType,
  permission: ListingEditPermissionsKey.PriceType,
  title: 'price_type',
  testID: 'test-price-type',
  optionTestID: 'test-price-type-option-',
  /** The usual one has no code. */
  valueAtom: atom((get) => get(priceUIAtom).priceTypesCode ?? ''),
  optionsAtom: priceTypeAtom,
  input: [setPriceTypeActionAtom, setPriceTypeResultAtom],
});
