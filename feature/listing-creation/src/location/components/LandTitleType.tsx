/*
 * Renders the land title type as a LocationPicker fed from the facts atoms, and hands it to
 * fieldOf together with the atom that sets its result.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateLandTitleTypeResultAtom } from '../../steps/frame/checks/locationChecks';
import {
  landTitleTypeAtom,
  landTitleTypesOptionsAtom,
  setLandTitleTypeActionAtom,
  setLandTitleTypeResultAtom,
} from '../state/facts';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfEntries } from './LocationPicker';
import { useFailure } from './useFailure';

/**
 * Any failure of the check marks the field, whatever its message, because the result is only
 * compared with undefined. The text then shown is LocationPicker's own empty_error with the
 * translated title in it. The inline hooks must stay unconditional.
 */
function LandTitleTypePicker() {
  return (
    <LocationPicker
      fieldName={FieldName.LandTitleType}
      fieldKey={ListingEditPermissionsKey.LandTitleType}
      title="location_land_title_type_title"
      testID="test-land-title-type"
      value={useAtomValue(landTitleTypeAtom).value}
      options={optionsOfEntries(useAtomValue(landTitleTypesOptionsAtom))}
      onChange={useSetAtom(setLandTitleTypeActionAtom)}
      hasError={useFailure(validateLandTitleTypeResultAtom) !== undefined}
    />
  );
}

export const LandTitleType = fieldOf(
  FieldName.LandTitleType,
  [setLandTitleTypeResultAtom],
  LandTitleTypePicker,
);
