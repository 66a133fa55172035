import { FieldName } from '@core/local-database';
import { type Atom, atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import * as findings from '../../../draft/validation/sizeValidators';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { InputField, type InputFieldProps } from '../../../kit/fields/InputField';
import { Row } from '../../../kit/fields/Row';
import { findingOf } from '../findingOf';
import { LandAreaComponent } from '../LandAreaComponent';
import { LandAreaUnitComponent } from '../LandAreaUnitComponent';
import { landUnitAtom } from '../landUnitAtom';
import { Section } from '../Section';

const setFloorSizeAtom = atom(null, (get, set, size: string) =>
  set(details.setFloorSizeActionAtom, { size, unit: get(details.floorSizeUnitAtom)?.code }),
);
const minimumAtom = uiOf('floorSizeMinValue');
function FloorSizeInput(options: InputFieldProps) {
  const minimum = useAtomValue(minimumAtom);
  return (
    <InputField
      {...options}
      errorOf={({ message }, t) =>
        message === 'min_floor_size_error' && t('min_floor_size_error', { minimum })
      }
    />
  );
}
const FloorSizeComponent = fieldOf(FloorSizeInput, {
  field: FieldName.UnitDetailsFloorSizeValue,
  permission: ListingEditPermissionsKey.FloorSize,
  title: 'floor_size',
  testID: 'test-floor-size',
  valueAtom: uiOf('floorSize'),
  input: [setFloorSizeAtom, details.setFloorSizeResultAtom],
  checkAtom: details.validateFloorSizeResultAtom,
  inputMode: 'numeric',
  maxLength: 8,
  unitAtom: atom((get) => get(details.floorSizeUnitAtom)?.description),
});

const dimension = {
  isOptionalAtom: trueAtom,
  inputMode: 'numeric',
  maxLength: 6,
  isShort: true,
} as const;

/** Whoever measures areas in feet measures widths so, too. */
function Dimension({
  areaUnitAtom,
  ...options
}: InputFieldProps & { areaUnitAtom: Atom<string | undefined> }) {
  const isInFeet = /sqft|acre/.test(useAtomValue(areaUnitAtom) ?? '');
  return <InputField {...options} unit={isInFeet ? 'feet' : 'metres'} />;
}

const floorDimension = {
  ...dimension,
  permission: ListingEditPermissionsKey.FloorDimensions,
  areaUnitAtom: atom((get) => get(details.floorSizeUnitAtom)?.code),
};
const FloorWidth = fieldOf(Dimension, {
  ...floorDimension,
  field: FieldName.UnitDetailsFloorWidthValue,
  title: 'floor_width',
  testID: 'test-floor-width',
  valueAtom: uiOf('floorSizeWidth'),
  input: [details.setFloorSizeWidthActionAtom, details.setFloorSizeWidthResultAtom],
  checkAtom: findingOf(details.validateFloorSizeDimensionResultAtom, findings.EmptyFloorSizeWidth),
});
const FloorLength = fieldOf(Dimension, {
  ...floorDimension,
  field: FieldName.UnitDetailsFloorLengthValue,
  title: 'floor_length',
  testID: 'test-floor-length',
  valueAtom: uiOf('floorSizeLength'),
  input: [details.setFloorSizeLengthActionAtom, details.setFloorSizeLengthResultAtom],
  checkAtom: findingOf(details.validateFloorSizeDimensionResultAtom, findings.EmptyFloorSizeLength),
});

const landDimension = {
  ...dimension,
  permission: ListingEditPermissionsKey.LandAreaDimensions,
  areaUnitAtom: landUnitAtom,
};
const LandWidth = fieldOf(Dimension, {
  ...landDimension,
  field: FieldName.UnitDetailsLandWidthValue,
  title: 'land_width',
  testID: 'test-land-width',
  valueAtom: uiOf('landAreaWidth'),
  input: [details.setLandAreaWidthActionAtom, details.setLandAreaWidthResultAtom],
  checkAtom: findingOf(details.validateLandAreaDimensionResultAtom, findings.EmptyLandAreaWidth),
});
const LandLength = fieldOf(Dimension, {
  ...landDimension,
  field: FieldName.UnitDetailsLandLengthValue,
  title: 'land_length',
  testID: 'test-land-length',
  valueAtom: uiOf('landAreaLength'),
  input: [details.setLandAreaLengthActionAtom, details.setLandAreaLengthResultAtom],
  checkAtom: findingOf(details.validateLandAreaDimensionResultAtom, findings.EmptyLandAreaLength),
});

const FloorSizeLengthComponent = () => (
  <Row>
    <FloorWidth />
    <FloorLength />
  </Row>
);
const LandAreaLengthComponent = () => (
  <Row>
    <LandWidth />
    <LandLength />
  </Row>
);

const isShownAtom = uiOf('isSizeVisible');
const isBelowRoomsAtom = uiOf('isRoomVisible');

export const Size = () => (
  <Section
    isShown={useAtomValue(isShownAtom)}
    title="size"
    hasSeparator={useAtomValue(isBelowRoomsAtom)}
  >
    <FloorSizeComponent />
    <FloorSizeLengthComponent />
    <LandAreaUnitComponent />
    <LandAreaComponent />
    <LandAreaLengthComponent />
  </Section>
);
