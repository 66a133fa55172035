import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { ChipsField } from '../../../kit/fields/ChipsField';
import { fieldOf } from '../../../kit/fields/fieldOf';

export const Condition = fieldOf(ChipsField, {
  field: FieldName.UnitDetailsCondition,
  permission: ListingEditPermissionsKey.Condition,
  title: 'condition',
  testID: 'test-condition',
  valueAtom: uiOf('condition'),
  input: [details.setConditionActionAtom, details.setConditionResultAtom],
  checkAtom: details.validateConditionResultAtom,
  optionsAtom: details.conditionAtom,
});
