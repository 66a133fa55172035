import { FieldName } from '@core/local-database';
import { atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../fields/details';
import { detailsUIAtom } from '../../../fields/details/detailsStep';
import { trueAtom } from '../../fields/Field';
import { fieldOf } from '../../fields/fieldOf';
import { PickerField } from '../../fields/PickerField';
import { Section } from '../Section';
import { uiOf } from '../uiOf';
import { hasNumberOfFloorAtom, NumberOfFloorComponent } from './NumberOfFloorComponent';
import { UnitNumberComponent } from './UnitNumberComponent';

const FloorLevelComponent = fieldOf(PickerField, {
  field: FieldName.UnitDetailsFloorLevel,
  permission: ListingEditPermissionsKey.FloorLevel,
  title: 'floor_level',
  isOptionalAtom: trueAtom,
  testID: 'test-floor-level',
  valueAtom: uiOf('floorLevelCode'),
  input: [details.setFloorLevelActionAtom, details.setFloorLevelResultAtom],
  optionsAtom: details.floorLevelAtom,
});

const isShownAtom = atom((get) => {
  const { isFloorLevelVisible, isUnitNumberVisible } = get(detailsUIAtom);
  return isFloorLevelVisible || isUnitNumberVisible || get(hasNumberOfFloorAtom);
});

export const FloorDetails = () => (
  <Section isShown={useAtomValue(isShownAtom)} title="floor_details">
    <FloorLevelComponent />
    <NumberOfFloorComponent />
    <UnitNumberComponent />
  </Section>
);
