import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  directionAtom,
  directionOptionsAtom,
  setDirectionActionAtom,
  setDirectionResultAtom,
} from '../state/facts';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfEntries } from './LocationPicker';

function DirectionPicker() {
  return (
    <LocationPicker
      fieldName={FieldName.Direction}
      fieldKey={ListingEditPermissionsKey.Direction}
      title="location_direction_title"
      testID="test-direction"
      value={useAtomValue(directionAtom).value}
      options={optionsOfEntries(useAtomValue(directionOptionsAtom))}
      onChange={useSetAtom(setDirectionActionAtom)}
      isOptional
    />
  );
}

export const Direction = fieldOf(FieldName.Direction, [setDirectionResultAtom], DirectionPicker);
