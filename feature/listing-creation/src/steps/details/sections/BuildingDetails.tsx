/*
 * Asks for the ramp, ceiling and floor loading of a building, in a section shown only while
 * `isBuildingDetailsVisible` holds. Each field reads its answer from the UI state of the draft and
 * writes through its own action atom. The two ceiling fields share one validation result, which
 * `findingOf` splits by exception class so that each receives only what concerns it.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import {
  EmptyHighCeiling,
  InvalidCeilingHeight,
} from '../../../draft/validation/detailsValidators';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { InputField } from '../../../kit/fields/InputField';
import { PickerField } from '../../../kit/fields/PickerField';
import { YesNoField } from '../../../kit/fields/YesNoField';
import { findingOf } from '../findingOf';
import { Section } from '../Section';

/**
 * The validation result is passed whole, as no other field here draws on it.
 */
const RampComponent = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsRamp,
  permission: ListingEditPermissionsKey.Ramp,
  title: 'ramp',
  testID: 'test-ramp',
  valueAtom: uiOf('ramp'),
  input: [details.setRampActionAtom, details.setRampResultAtom],
  checkAtom: details.validateRampResultAtom,
});

/**
 * Any failure of the shared check that is not an `EmptyHighCeiling` becomes `undefined` here, so
 * this question is not marked for it.
 */
const HighCeilingComponent = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsIsHighCeiling,
  permission: ListingEditPermissionsKey.IsHighCeiling,
  title: 'high_ceiling',
  testID: 'test-high-ceiling',
  valueAtom: uiOf('isHighCeiling'),
  input: [details.setHighCeilingActionAtom, details.setHighCeilingResultAtom],
  checkAtom: findingOf(details.validateHighCeilingResultAtom, EmptyHighCeiling),
});
/**
 * Takes the other part of the shared check: only an `InvalidCeilingHeight` gets through to this
 * field.
 */
const CeilingHeightComponent = fieldOf(InputField, {
  field: FieldName.UnitDetailsCeilingHeight,
  permission: ListingEditPermissionsKey.CeilingHeight,
  title: 'ceiling_height',
  isOptionalAtom: trueAtom,
  testID: 'test-ceiling-height',
  valueAtom: uiOf('ceilingHeight'),
  input: [details.setCeilingHeightActionAtom, details.setCeilingHeightResultAtom],
  checkAtom: findingOf(details.validateHighCeilingResultAtom, InvalidCeilingHeight),
  // The failure has already been narrowed to one kind, so a fixed text is enough and the finding
  // goes unused.
  errorOf: (_finding, t) => t('ceiling_height_error'),
  inputMode: 'decimal',
  maxLength: 5,
  unit: 'metres',
});

/**
 * Has a check of its own, unlike the capacity below, which is marked optional and names none.
 */
const FloorLoadingCategoryComponent = fieldOf(PickerField, {
  field: FieldName.UnitDetailsFloorLoadingCategory,
  permission: ListingEditPermissionsKey.FloorLoadingCategory,
  title: 'floor_loading_category',
  testID: 'test-floor-loading-category',
  valueAtom: uiOf('floorLoadingCategoryCode'),
  input: [details.setFloorLoadingCategoryActionAtom, details.setFloorLoadingCategoryResultAtom],
  checkAtom: details.validateFloorLoadingCategoryResultAtom,
  optionsAtom: details.floorLoadingCategoriesAtom,
});

/**
 * Bounded by length: two characters allow nothing above 99.
 */
const FloorLoadingCapacityComponent = fieldOf(InputField, {
  field: FieldName.UnitDetailsFloorLoadingCapacity,
  permission: ListingEditPermissionsKey.FloorLoadingCapacity,
  title: 'floor_loading_capacity',
  isOptionalAtom: trueAtom,
  testID: 'test-floor-loading-capacity',
  valueAtom: uiOf('floorLoadingCapacity'),
  input: [details.setFloorLoadingCapacityActionAtom, details.setFloorLoadingCapacityResultAtom],
  inputMode: 'numeric',
  maxLength: 2,
  unit: 'floor_loading_capacity_unit',
});

const isShownAtom = uiOf('isBuildingDetailsVisible');

/**
 * `Section` returns null when it is not shown, so none of the five fields mounts then.
 */
export const BuildingDetails = () => (
  <Section isShown={useAtomValue(isShownAtom)} title="building_details">
    <RampComponent />
    <HighCeilingComponent />
    <CeilingHeightComponent />
    <FloorLoadingCategoryComponent />
    <FloorLoadingCapacityComponent />
  </Section>
);
