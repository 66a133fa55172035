import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateTenureResultAtom } from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { valueIn } from '../state/answers';
import * as facts from '../state/facts';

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
