import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { valueIn } from '../state/answers';
import * as facts from '../state/facts';

export const Direction = fieldOf(PickerField, {
  field: FieldName.Direction,
  permission: ListingEditPermissionsKey.Direction,
  title: 'location_direction_title',
  isOptionalAtom: trueAtom,
  testID: 'test-direction',
  optionTestID: 'test-direction-option-',
  valueAtom: valueIn(facts.directionAtom),
  input: [facts.setDirectionActionAtom, facts.setDirectionResultAtom],
  optionsAtom: facts.directionOptionsAtom,
});
