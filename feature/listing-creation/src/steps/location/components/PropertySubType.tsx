import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validatePropertySubTypeResultAtom } from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import * as kind from '../state/propertyKind';
import { kindPickerOf } from './kindPickerOf';
import { PropertyTypeNotice } from './PropertyTypeNotice';

export const PropertySubType = fieldOf(PickerField, {
  ...kindPickerOf(kind.propertySubTypeUIAtom, ({ code }) => code),
  displayAtom: atom((get) => get(kind.propertySubTypeUIAtom).displayValue),
  field: FieldName.PropertySubType,
  permission: ListingEditPermissionsKey.PropertySubType,
  title: 'location_property_sub_type_title',
  testID: 'test-property-sub-type',
  optionTestID: 'test-property-sub-type-option-',
  input: [kind.setPropertySubTypeActionAtom, kind.setPropertySubTypeResultAtom],
  checkAtom: validatePropertySubTypeResultAtom,
  footer: <PropertyTypeNotice />,
});
