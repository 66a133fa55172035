import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { valueIn } from '../state/answers';
import * as facts from '../state/facts';

export const BumiLot = fieldOf(PickerField, {
  field: FieldName.BumiLot,
  permission: ListingEditPermissionsKey.BumiLot,
  title: 'location_bumi_lot_title',
  isOptionalAtom: trueAtom,
  testID: 'test-bumi-lot',
  optionTestID: 'test-bumi-lot-option-',
  valueAtom: valueIn(facts.bumiLotAtom),
  input: [facts.setBumiLotActionAtom, facts.setBumiLotResultAtom],
  optionsAtom: facts.bumiLotOptionsAtom,
});
