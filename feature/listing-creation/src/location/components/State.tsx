import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { setStatesResultAtom } from '../state/placeLists';
import {
  projectPlacesAtom,
  setRegionResultAtom,
  setStateActionAtom,
  setStateResultAtom,
  stateUIAtom,
} from '../state/places';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfPlaces } from './LocationPicker';
import { usePlacesNotice } from './usePlacesNotice';

function StatePicker() {
  const { value, displayValue, options, hasError, isActiveListing } = useAtomValue(stateUIAtom);
  const isOfProject = useAtomValue(projectPlacesAtom)?.level1?.code === value;
  return (
    <LocationPicker
      fieldName={FieldName.State}
      fieldKey={ListingEditPermissionsKey.State}
      title="location_state_title"
      testID="test-state"
      value={value}
      displayValue={displayValue}
      options={optionsOfPlaces(options)}
      onChange={useSetAtom(setStateActionAtom)}
      isFixed={isActiveListing || isOfProject}
      hasError={hasError}
      footer={usePlacesNotice(setStatesResultAtom)}
    />
  );
}

export const State = fieldOf(
  FieldName.State,
  [setStateResultAtom, setRegionResultAtom],
  StatePicker,
);
