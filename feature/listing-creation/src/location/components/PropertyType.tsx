/*
 * Renders the property type as a LocationPicker fed by one UI atom, and joins it through fieldOf
 * with the atom that sets its result.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  propertyTypeUIAtom,
  setPropertyTypeActionAtom,
  setPropertyTypeResultAtom,
} from '../state/propertyKind';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfEntries } from './LocationPicker';

/**
 * An active listing locks the type only when it has a value. With hasError set, LocationPicker
 * shows its empty_error text, since no error text is passed.
 */
function PropertyTypePicker() {
  const { value, options, hasError, isActiveListing } = useAtomValue(propertyTypeUIAtom);
  return (
    <LocationPicker
      fieldName={FieldName.PropertyType}
      fieldKey={ListingEditPermissionsKey.PropertyType}
      title="location_property_type_title"
      testID="test-property-type"
      value={value}
      options={optionsOfEntries(options)}
      onChange={useSetAtom(setPropertyTypeActionAtom)}
      isFixed={isActiveListing}
      hasError={hasError}
    />
  );
}

export const PropertyType = fieldOf(
  FieldName.PropertyType,
  [setPropertyTypeResultAtom],
  PropertyTypePicker,
);
