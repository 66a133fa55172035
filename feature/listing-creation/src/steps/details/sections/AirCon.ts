/*
 * Binds the draft's `airCon` answer to a chips field whose choices come from `airConditionerAtom`.
 */
import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { ChipsField } from '../../../kit/fields/ChipsField';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';

/**
 * Marked optional and given no `checkAtom`, whereas `Condition` names a check and is not marked
 * optional.
 */
export const AirCon = fieldOf(ChipsField, {
  field: FieldName.UnitDetailsCentralAircon,
  permission: ListingEditPermissionsKey.Airconditioning,
  title: 'air_conditioning',
  isOptionalAtom: trueAtom,
  testID: 'test-air-conditioning',
  valueAtom: uiOf('airCon'),
  input: [details.setAirConActionAtom, details.setAirConResultAtom],
  optionsAtom: details.airConditionerAtom,
});
