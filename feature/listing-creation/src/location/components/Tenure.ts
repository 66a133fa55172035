import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { fieldOf } from '../../steps/fields/fieldOf';
import { PickerField } from '../../steps/fields/PickerField';
import { validateTenureResultAtom } from '../../steps/frame/checks/locationChecks';
import * as facts from '../state/facts';
import { valueIn } from '../state/valueIn';

export const Tenure = fieldOf(PickerField, {
  field: FieldName.Tenure,
  permission: ListingEditPermissionsKey.Tenure,
  title: 'location_tenure_title',
  isOptionalAtom: atom((get) => !get(facts.isTenureMandatoryAtom)),
  testID: 'test-tenure',
  optionTestID: 'test-tenure-option-',
  valueAtom: valueIn(facts.tenureAtom),
  input: [facts.setTenureActionAtom, facts.setTenureResultAtom],
  checkAtom: validateTenureResultAtom,
  optionsAtom: facts.tenureOptionsAtom,
});
