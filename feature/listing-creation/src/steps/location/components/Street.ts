import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateStreetResultAtom } from '../../../draft/checks/locationChecks';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import * as address from '../state/address';
import { valueIn } from '../state/answers';
import { PausedField } from './PausedField';

export const Street = fieldOf(PausedField, {
  field: FieldName.Street,
  permission: ListingEditPermissionsKey.Street,
  title: 'location_street_title',
  isOptionalAtom: trueAtom,
  testID: 'test-street',
  placeholder: 'location_street_placeholder',
  maxLength: 250,
  errorOf: (_finding, t) => t('location_street_error'),
  valueAtom: valueIn(address.streetAtom),
  input: [address.setStreetActionAtom, address.setStreetResultAtom],
  checkAtom: validateStreetResultAtom,
});
