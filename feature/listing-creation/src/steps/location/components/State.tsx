import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateStateResultAtom } from '../../../draft/checks/locationChecks';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { setStatesResultAtom } from '../state/placeLists';
import * as places from '../state/places';
import { PlacesNotice } from './PlacesNotice';
import { placePickerOf } from './placePickerOf';

export const State = fieldOf(PickerField, {
  ...placePickerOf(
    places.stateUIAtom,
    atom((get) => get(places.projectPlacesAtom)?.level1?.code),
  ),
  field: FieldName.State,
  permission: ListingEditPermissionsKey.State,
  title: 'location_state_title',
  testID: 'test-state',
  optionTestID: 'test-state-option-',
  input: [places.setStateActionAtom, places.setStateResultAtom],
  checkAtom: validateStateResultAtom,
  footer: <PlacesNotice listAtom={setStatesResultAtom} />,
});
