/*
 * Gathers the floor level, the number of floors and the unit address under one title. The section
 * appears as soon as one of them applies, judged from the UI state of the draft and from
 * `hasNumberOfFloorAtom`. The fields set up here save through their own action atoms; the floor
 * and unit inputs come ready-made from `FloorAndUnit`.
 */
import { FieldName } from '@core/local-database';
import { atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { detailsUIAtom } from '../../../draft/details/detailsStep';
import { uiOf } from '../../../draft/details/uiOf';
import { trueAtom } from '../../../kit/fields/Field';
import { FloorAndUnit } from '../../../kit/fields/FloorAndUnit';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { InputField } from '../../../kit/fields/InputField';
import { PickerField } from '../../../kit/fields/PickerField';
import { SwitchField } from '../../../kit/fields/SwitchField';
import { Section } from '../Section';
import { hasNumberOfFloorAtom, NumberOfFloorComponent } from './NumberOfFloorComponent';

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

/**
 * Without this test the title could stand over nothing. A house with neither level nor unit
 * number, in a known project with no floor count, fails all three conditions and hides the
 * section.
 */
const isShownAtom = atom((get) => {
  const { isFloorLevelVisible, isUnitNumberVisible } = get(detailsUIAtom);
  return isFloorLevelVisible || isUnitNumberVisible || get(hasNumberOfFloorAtom);
});

/**
 * `UnitNumberComponent` is declared further down, which works because it is read only on render,
 * when the module has finished loading.
 */
export const FloorDetails = () => (
  <Section isShown={useAtomValue(isShownAtom)} title="floor_details">
    <FloorLevelComponent />
    <NumberOfFloorComponent />
    <UnitNumberComponent />
  </Section>
);

const Block = fieldOf(InputField, {
  isOptionalAtom: trueAtom,
  maxLength: 10,
  field: FieldName.LocationAddressBlock,
  permission: ListingEditPermissionsKey.UnitNumberBlock,
  title: 'address_block',
  testID: 'test-address-block',
  valueAtom: uiOf('addressBlock'),
  input: [details.setUnitBlockActionAtom, details.setUnitBlockResultAtom],
});

const Mask = fieldOf(SwitchField, {
  field: FieldName.LocationMaskUnitNumber,
  permission: ListingEditPermissionsKey.UnitNumberHidden,
  title: 'mask_unit_number',
  testID: 'test-mask-unit-number',
  valueAtom: uiOf('isUnitNumberMasked'),
  input: [details.setMaskUnitNumberActionAtom, details.setMaskUnitNumberResultAtom],
});

/**
 * A fragment adds no view, so the three fields are laid out like the section's other children.
 */
const UnitNumberComponent = () => (
  <>
    <Block />
    <FloorAndUnit />
    <Mask />
  </>
);
