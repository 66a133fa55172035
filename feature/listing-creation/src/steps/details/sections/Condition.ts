import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../fields/details';
import { ChipsField } from '../../fields/ChipsField';
import { fieldOf } from '../../fields/fieldOf';
import { uiOf } from '../uiOf';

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
