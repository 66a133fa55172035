/*
 * Sets up the land title type as data for the shared PickerField: fieldOf joins the component with
 * the atoms for its value, input, check and options.
 */
import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { fieldOf } from '../../steps/fields/fieldOf';
import { PickerField } from '../../steps/fields/PickerField';
import { validateLandTitleTypeResultAtom } from '../../steps/frame/checks/locationChecks';
import * as facts from '../state/facts';
import { valueIn } from '../state/valueIn';

/**
 * The value goes through valueIn instead of handing over the state atom itself. In input, the
 * action atom comes first and the result atom second.
 */
export const LandTitleType = fieldOf(PickerField, {
  field: FieldName.LandTitleType,
  permission: ListingEditPermissionsKey.LandTitleType,
  title: 'location_land_title_type_title',
  testID: 'test-land-title-type',
  optionTestID: 'test-land-title-type-option-',
  valueAtom: valueIn(facts.landTitleTypeAtom),
  input: [facts.setLandTitleTypeActionAtom, facts.setLandTitleTypeResultAtom],
  checkAtom: validateLandTitleTypeResultAtom,
  optionsAtom: facts.landTitleTypesOptionsAtom,
});
