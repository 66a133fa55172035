/*
 * Renders the unit type as a LocationPicker from one UI atom, which also says whether the field
 * has an error and whether the listing is active.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  propertyUnitTypeUIAtom,
  setPropertyUnitTypeActionAtom,
  setPropertyUnitTypeResultAtom,
} from '../state/propertyKind';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfEntries } from './LocationPicker';

/**
 * The value is passed as displayValue too, so the field is given the value itself to show and not
 * the description of the matching option. An active listing keeps a unit type that is already set.
 */
function PropertyUnitTypePicker() {
  const { value, options, hasError, isActiveListing } = useAtomValue(propertyUnitTypeUIAtom);
  return (
    <LocationPicker
      fieldName={FieldName.PropertyUnitType}
      fieldKey={ListingEditPermissionsKey.PropertyUnitType}
      title="location_property_unit_type_title"
      testID="test-property-unit-type"
      value={value}
      displayValue={value}
      options={optionsOfEntries(options)}
      onChange={useSetAtom(setPropertyUnitTypeActionAtom)}
      isFixed={isActiveListing}
      hasError={hasError}
    />
  );
}

export const PropertyUnitType = fieldOf(
  FieldName.PropertyUnitType,
  [setPropertyUnitTypeResultAtom],
  PropertyUnitTypePicker,
);
