import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateCompletionYearResultAtom } from '../../../draft/checks/locationChecks';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { valueIn } from '../state/answers';
import * as facts from '../state/facts';
import { PausedField } from './PausedField';

export const CompletionYear = fieldOf(PausedField, {
  field: FieldName.CompletionYear,
  permission: ListingEditPermissionsKey.CompletionYear,
  title: 'location_completion_year_title',
  isOptionalAtom: trueAtom,
  testID: 'test-completion-year',
  placeholder: 'location_completion_year_placeholder',
  inputMode: 'numeric',
  maxLength: 4,
  valueAtom: valueIn(facts.completionYearAtom),
  input: [facts.setCompletionYearActionAtom, facts.setCompletionYearResultAtom],
  checkAtom: validateCompletionYearResultAtom,
});
