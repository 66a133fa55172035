import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateAreaResultAtom } from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import * as address from '../state/address';
import { isProjectVerifiedAtom, valueIn } from '../state/answers';
import { PausedField } from './PausedField';

export const Area = fieldOf(PausedField, {
  field: FieldName.Area,
  permission: ListingEditPermissionsKey.City,
  title: 'location_area_title',
  testID: 'test-area',
  placeholder: 'location_area_placeholder',
  isClosedAtom: isProjectVerifiedAtom,
  errorOf: (_finding, t) => t('location_area_error_message'),
  valueAtom: valueIn(address.areaAtom),
  input: [address.setAreaActionAtom, address.setAreaResultAtom],
  checkAtom: validateAreaResultAtom,
});
