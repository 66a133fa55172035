/*
 * Renders the estate as a LocationPicker whose value, options and error state come from atoms, and
 * pairs it through fieldOf with the atom that sets the result.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateHdbEstateResultAtom } from '../../steps/frame/checks/locationChecks';
import {
  hdbEstateAtom,
  hdbEstateOptionsAtom,
  setHdbEstateActionAtom,
  setHdbEstateResultAtom,
} from '../state/address';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfEntries } from './LocationPicker';
import { useFailure } from './useFailure';

/**
 * The hooks stand inline in the props and run in the same order at each render, so none may move
 * behind a condition. No error text is passed: on failure LocationPicker falls back to its
 * empty_error text.
 */
function HDBEstatePicker() {
  return (
    <LocationPicker
      fieldName={FieldName.HdbEstate}
      fieldKey={ListingEditPermissionsKey.HdbEstate}
      title="location_hdb_estate_title"
      testID="test-hdb-estate"
      value={useAtomValue(hdbEstateAtom).code}
      options={optionsOfEntries(useAtomValue(hdbEstateOptionsAtom))}
      onChange={useSetAtom(setHdbEstateActionAtom)}
      hasError={useFailure(validateHdbEstateResultAtom) !== undefined}
    />
  );
}

export const HDBEstate = fieldOf(FieldName.HdbEstate, [setHdbEstateResultAtom], HDBEstatePicker);
