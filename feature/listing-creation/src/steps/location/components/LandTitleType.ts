import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateLandTitleTypeResultAtom } from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { valueIn } from '../state/answers';
import * as facts from '../state/facts';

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
