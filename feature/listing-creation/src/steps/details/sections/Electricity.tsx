/*
 * Asks for the electricity phase and supply in a section shown only while `isElectricityVisible`
 * holds. The phase is chosen from chips whose options come from `electricityPhaseAtom`; the supply
 * is typed, with at most six characters.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { ChipsField } from '../../../kit/fields/ChipsField';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { InputField } from '../../../kit/fields/InputField';
import { Section } from '../Section';

/**
 * Neither this field nor the supply names a `checkAtom`, so no finding is wired to them.
 */
const ElectricityPhaseComponent = fieldOf(ChipsField, {
  field: FieldName.UnitDetailsElectricityPhase,
  permission: ListingEditPermissionsKey.ElectricityPhase,
  title: 'electricity_phase',
  testID: 'test-electricity-phase',
  valueAtom: uiOf('electricityPhase'),
  input: [details.setElectricityPhaseActionAtom, details.setElectricityPhaseResultAtom],
  optionsAtom: details.electricityPhaseAtom,
});

const ElectricitySupplyComponent = fieldOf(InputField, {
  field: FieldName.UnitDetailsElectricitySupply,
  permission: ListingEditPermissionsKey.ElectricitySupply,
  title: 'electricity_supply',
  testID: 'test-electricity-supply',
  valueAtom: uiOf('electricitySupply'),
  input: [details.setElectricitySupplyActionAtom, details.setElectricitySupplyResultAtom],
  inputMode: 'numeric',
  maxLength: 6,
  unit: 'electricity_unit',
});

const isShownAtom = uiOf('isElectricityVisible');

/**
 * The section is marked optional as a whole, so the fields don't repeat it. From `testID` come
 * `test-electricity-label` and `test-electricity-optional` for the two texts of the title.
 */
export const Electricity = () => (
  <Section
    isShown={useAtomValue(isShownAtom)}
    title="electricity"
    isOptional
    testID="test-electricity"
  >
    <ElectricityPhaseComponent />
    <ElectricitySupplyComponent />
  </Section>
);
