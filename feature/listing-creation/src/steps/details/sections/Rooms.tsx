import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { InputField } from '../../../kit/fields/InputField';
import { PickerField } from '../../../kit/fields/PickerField';
import { StepperField } from '../../../kit/fields/StepperField';
import { Section } from '../Section';

const BedroomComponent = fieldOf(StepperField, {
  field: FieldName.UnitDetailsBedrooms,
  permission: ListingEditPermissionsKey.Bedrooms,
  title: 'bedrooms',
  testID: 'test-bedrooms',
  valueAtom: uiOf('bedroom'),
  input: [details.setBedroomActionAtom, details.setBedroomResultAtom],
  checkAtom: details.validateBedroomResultAtom,
  optionsAtom: details.bedroomAtom,
  min: -1,
  max: 10,
});

const RoomTypeComponent = fieldOf(PickerField, {
  field: FieldName.UnitDetailsRoomType,
  permission: ListingEditPermissionsKey.RoomType,
  title: 'room_type',
  testID: 'test-room-type',
  valueAtom: uiOf('roomTypeCode'),
  input: [details.setRoomTypeActionAtom, details.setRoomTypeResultAtom],
  checkAtom: details.validateRoomTypeResultAtom,
  optionsAtom: details.roomTypeAtom,
});

const RoomSizeComponent = fieldOf(InputField, {
  field: FieldName.UnitDetailsRoomSizeValue,
  permission: ListingEditPermissionsKey.RoomSize,
  title: 'room_size',
  testID: 'test-room-size',
  valueAtom: uiOf('roomSize'),
  input: [details.setRoomSizeActionAtom, details.setRoomSizeResultAtom],
  checkAtom: details.validateRoomSizeResultAtom,
  inputMode: 'numeric',
  maxLength: 10,
  unit: 'sqft',
});

const BathroomComponent = fieldOf(StepperField, {
  field: FieldName.UnitDetailsBathrooms,
  permission: ListingEditPermissionsKey.Bathrooms,
  title: 'bathrooms',
  testID: 'test-bathrooms',
  valueAtom: uiOf('bathroom'),
  input: [details.setBathroomActionAtom, details.setBathroomResultAtom],
  checkAtom: details.validateBathroomResultAtom,
  optionsAtom: details.bathroomAtom,
  max: 10,
});

const ExtraroomComponent = fieldOf(StepperField, {
  field: FieldName.UnitDetailsExtrarooms,
  permission: ListingEditPermissionsKey.StoreRooms,
  title: 'extra_rooms',
  isOptionalAtom: trueAtom,
  testID: 'test-extra-rooms',
  valueAtom: uiOf('extraroom'),
  input: [details.setExtraroomActionAtom, details.setExtraroomResultAtom],
  max: 10,
});

const HdbTypeComponent = fieldOf(PickerField, {
  field: FieldName.UnitDetailsHdbTypeCode,
  permission: ListingEditPermissionsKey.HdbType,
  title: 'hdb_type',
  testID: 'test-hdb-type',
  valueAtom: uiOf('hdbTypeCode'),
  input: [details.setHdbTypeActionAtom, details.setHdbTypeResultAtom],
  checkAtom: details.validateHdbTypeResultAtom,
  optionsAtom: details.hdbTypeAtom,
});

const isShownAtom = uiOf('isRoomVisible');

export const Rooms = () => (
  <Section isShown={useAtomValue(isShownAtom)} title="rooms" hasSeparator={false}>
    <BedroomComponent />
    <RoomTypeComponent />
    <RoomSizeComponent />
    <BathroomComponent />
    <ExtraroomComponent />
    <HdbTypeComponent />
  </Section>
);
