/*
 * Renders the property sub type as a LocationPicker; one UI atom supplies its value, label,
 * options, error and lock together, so no separate check is read here.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  propertySubTypeUIAtom,
  setPropertySubTypeActionAtom,
  setPropertySubTypeResultAtom,
} from '../state/propertyKind';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfEntries } from './LocationPicker';

/**
 * On an active listing the sub type is fixed once chosen, yet a missing one can still be picked.
 * The label comes from the atom as displayValue, apart from the code.
 */
function PropertySubTypePicker() {
  const { code, displayValue, options, hasError, isActiveListing } =
    useAtomValue(propertySubTypeUIAtom);
  return (
    <LocationPicker
      fieldName={FieldName.PropertySubType}
      fieldKey={ListingEditPermissionsKey.PropertySubType}
      title="location_property_sub_type_title"
      testID="test-property-sub-type"
      value={code}
      displayValue={displayValue}
      options={optionsOfEntries(options)}
      onChange={useSetAtom(setPropertySubTypeActionAtom)}
      isFixed={isActiveListing}
      hasError={hasError}
    />
  );
}

export const PropertySubType = fieldOf(
  FieldName.PropertySubType,
  [setPropertySubTypeResultAtom],
  PropertySubTypePicker,
);
