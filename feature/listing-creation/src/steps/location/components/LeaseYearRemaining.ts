import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateLeaseYearRemainingResultAtom } from '../../../draft/checks/locationChecks';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { valueIn } from '../state/answers';
import * as facts from '../state/facts';
import { PausedField } from './PausedField';

export const LeaseYearRemaining = fieldOf(PausedField, {
  field: FieldName.LeaseYearRemaining,
  permission: ListingEditPermissionsKey.LeaseYearRemaining,
  title: 'location_lease_year_remaining_title',
  isOptionalAtom: trueAtom,
  testID: 'test-lease-year-remaining',
  placeholder: 'location_lease_year_remaining_placeholder',
  inputMode: 'numeric',
  maxLength: 3,
  errorOf: (_finding, t) => t('location_lease_year_remaining_error'),
  valueAtom: valueIn(facts.leaseYearRemainingAtom),
  input: [facts.setLeaseYearRemainingActionAtom, facts.setLeaseYearRemainingResultAtom],
  checkAtom: validateLeaseYearRemainingResultAtom,
});
