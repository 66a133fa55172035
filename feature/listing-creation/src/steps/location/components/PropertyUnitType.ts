import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validatePropertyUnitTypeResultAtom } from '../../../draft/checks/locationChecks';
import { listingAtom } from '../../../draft/listingAtoms';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { valueIn } from '../state/answers';
import * as kind from '../state/propertyKind';
import { kindPickerOf } from './kindPickerOf';

export const PropertyUnitType = fieldOf(PickerField, {
  ...kindPickerOf(kind.propertyUnitTypeUIAtom, ({ value }) => value),
  valueAtom: atom((get) => get(listingAtom)?.propertyUnitType),
  displayAtom: valueIn(kind.propertyUnitTypeUIAtom),
  field: FieldName.PropertyUnitType,
  permission: ListingEditPermissionsKey.PropertyUnitType,
  title: 'location_property_unit_type_title',
  testID: 'test-property-unit-type',
  optionTestID: 'test-property-unit-type-option-',
  input: [kind.setPropertyUnitTypeActionAtom, kind.setPropertyUnitTypeResultAtom],
  checkAtom: validatePropertyUnitTypeResultAtom,
});
