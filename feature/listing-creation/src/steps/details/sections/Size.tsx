import { FieldName } from '@core/local-database';
import { atom, useAtomValue } from 'jotai';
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

const floorDimension = { ...dimension, permission: ListingEditPermissionsKey.FloorDimensions };
const FloorWidth = fieldOf(InputField, {
  ...floorDimension,
  field: FieldName.UnitDetailsFloorWidthValue,
  title: 'floor_width',
  testID: 'test-floor-width',
  valueAtom: uiOf('floorSizeWidth'),
  input: [details.setFloorSizeWidthActionAtom, details.setFloorSizeWidthResultAtom],
  checkAtom: findingOf(details.validateFloorSizeDimensionResultAtom, findings.EmptyFloorSizeWidth),
});
const FloorLength = fieldOf(InputField, {
  ...floorDimension,
  field: FieldName.UnitDetailsFloorLengthValue,
  title: 'floor_length',
  testID: 'test-floor-length',
  valueAtom: uiOf('floorSizeLength'),
  input: [details.setFloorSizeLengthActionAtom, details.setFloorSizeLengthResultAtom],
  checkAtom: findingOf(details.validateFloorSizeDimensionResultAtom, findings.EmptyFloorSizeLength),
});

const landDimension = { ...dimension, permission: ListingEditPermissionsKey.LandAreaDimensions };
const LandWidth = fieldOf(InputField, {
  ...landDimension,
  field: FieldName.UnitDetailsLandWidthValue,
  title: 'land_width',
  testID: 'test-land-width',
  valueAtom: uiOf('landAreaWidth'),
  input: [details.setLandAreaWidthActionAtom, details.setLandAreaWidthResultAtom],
  checkAtom: findingOf(details.validateLandAreaDimensionResultAtom, findings.EmptyLandAreaWidth),
});
const LandLength = fieldOf(InputField, {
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
