/*
 * Sets up the property type for the shared PickerField, with part of its definition built by
 * kindPickerOf from the UI atom.
 */
import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { fieldOf } from '../../steps/fields/fieldOf';
import { PickerField } from '../../steps/fields/PickerField';
import { validatePropertyTypeResultAtom } from '../../steps/frame/checks/locationChecks';
import * as kind from '../state/propertyKind';
import { kindPickerOf } from './kindPickerOf';

/**
 * The spread comes first, so a key written below it wins over the same key from kindPickerOf. The
 * selector takes value as the current choice.
 */
export const PropertyType = fieldOf(PickerField, {
  ...kindPickerOf(kind.propertyTypeUIAtom, ({ value }) => value),
  field: FieldName.PropertyType,
  permission: ListingEditPermissionsKey.PropertyType,
  title: 'location_property_type_title',
  testID: 'test-property-type',
  optionTestID: 'test-property-type-option-',
  input: [kind.setPropertyTypeActionAtom, kind.setPropertyTypeResultAtom],
  checkAtom: validatePropertyTypeResultAtom,
});
