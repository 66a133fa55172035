/*
 * Asks for the number of cargo and passenger lifts and the greatest lift capacity, in a section
 * shown only while `isLiftVisible` holds. The two counts use steppers and the capacity is typed;
 * each saves through its own action atom. None of them names a check.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { InputField } from '../../../kit/fields/InputField';
import { StepperField } from '../../../kit/fields/StepperField';
import { Section } from '../Section';

/**
 * Cargo and passenger lifts are separate answers, each with its own upper bound of 99.
 */
const LiftCargoComponent = fieldOf(StepperField, {
  field: FieldName.UnitDetailsLiftCargo,
  permission: ListingEditPermissionsKey.TotalCargoLifts,
  title: 'total_cargo_lifts',
  testID: 'test-cargo-lifts',
  valueAtom: uiOf('liftCargo'),
  input: [details.setLiftCargoActionAtom, details.setLiftCargoResultAtom],
  max: 99,
});

const LiftPassengerComponent = fieldOf(StepperField, {
  field: FieldName.UnitDetailsLiftTotalPassenger,
  permission: ListingEditPermissionsKey.TotalPassengerLifts,
  title: 'total_passenger_lifts',
  testID: 'test-passenger-lifts',
  valueAtom: uiOf('liftPassenger'),
  input: [details.setLiftPassengerActionAtom, details.setLiftPassengerResultAtom],
  max: 99,
});

/**
 * Bounded by length and not by value: up to six characters can be typed.
 */
const LiftCapacityComponent = fieldOf(InputField, {
  field: FieldName.UnitDetailsLiftCapacity,
  permission: ListingEditPermissionsKey.MaximumLiftCapacity,
  title: 'maximum_lift_capacity',
  testID: 'test-lift-capacity',
  valueAtom: uiOf('liftCapacity'),
  input: [details.setLiftCapacityActionAtom, details.setLiftCapacityResultAtom],
  inputMode: 'numeric',
  maxLength: 6,
  unit: 'lift_capacity_unit',
});

const isShownAtom = uiOf('isLiftVisible');

/**
 * `isOptional` marks the three fields together in the title, so none of them sets
 * `isOptionalAtom`.
 */
export const Lift = () => (
  <Section isShown={useAtomValue(isShownAtom)} title="lift" isOptional testID="test-lift">
    <LiftCargoComponent />
    <LiftPassengerComponent />
    <LiftCapacityComponent />
  </Section>
);
