import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validatePropertyTypeResultAtom } from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import * as kind from '../state/propertyKind';
import { kindPickerOf } from './kindPickerOf';

/**
 * No house is an executive condominium: with another type the sub-type is chosen again. Where there is
 * only one, it chooses itself.
 */
const chooseTypeAtom = atom(null, (get, set, type: string) => {
  if (type !== get(kind.propertyTypeAtom).value) {
    const subTypes = get(kind.subTypeOptionsAtom).filter(({ parentCode }) => parentCode === type);
    const only = subTypes.length === 1 ? subTypes[0]?.code : undefined;
    set(kind.setPropertySubTypeActionAtom, only ?? null);
  }
  set(kind.setPropertyTypeActionAtom, type);
});

export const PropertyType = fieldOf(PickerField, {
  ...kindPickerOf(kind.propertyTypeUIAtom, ({ value }) => value),
  field: FieldName.PropertyType,
  permission: ListingEditPermissionsKey.PropertyType,
  title: 'location_property_type_title',
  testID: 'test-property-type',
  optionTestID: 'test-property-type-option-',
  input: [chooseTypeAtom, kind.setPropertyTypeResultAtom],
  checkAtom: validatePropertyTypeResultAtom,
});
