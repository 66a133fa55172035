import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { trueAtom } from '../../steps/fields/Field';
import { fieldOf } from '../../steps/fields/fieldOf';
import { validateStreetResultAtom } from '../../steps/frame/checks/locationChecks';
import * as address from '../state/address';
import { valueIn } from '../state/valueIn';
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
