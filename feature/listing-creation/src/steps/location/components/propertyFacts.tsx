import { FieldName } from '@core/local-database';
import { Chip } from '@tessel/chip';
import { Text } from '@tessel/text';
import { atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  validateCompletionYearResultAtom,
  validateLandTitleTypeResultAtom,
  validateLeaseYearRemainingResultAtom,
  validateTenureResultAtom,
  validateTitleTypeResultAtom,
} from '../../../draft/checks/locationChecks';
import { type Field, trueAtom } from '../../../kit/fields/Field';
import { FieldChoices } from '../../../kit/fields/FieldChoices';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { useField } from '../../../kit/fields/useField';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { isProjectVerifiedAtom, valueIn } from '../state/answers';
import * as facts from '../state/facts';
import { PausedField, type PausedFieldProps } from './PausedField';

export const Tenure = fieldOf(PickerField, {
  field: FieldName.Tenure,
  permission: ListingEditPermissionsKey.Tenure,
  title: 'location_tenure_title',
  isOptionalAtom: atom((get) => !get(facts.isTenureMandatoryAtom)),
  testID: 'test-tenure',
  optionTestID: 'test-tenure-option-',
  valueAtom: valueIn(facts.tenureAtom),
  input: [facts.setTenureActionAtom, facts.setTenureResultAtom],
  checkAtom: validateTenureResultAtom,
  optionsAtom: facts.tenureOptionsAtom,
});

export const LeaseYearRemaining = fieldOf(PausedField, {
  field: FieldName.LeaseYearRemaining,
  permission: ListingEditPermissionsKey.LeaseYearRemaining,
  title: 'location_lease_year_remaining_title',
  isOptionalAtom: trueAtom,
  testID: 'test-lease-year-remaining',
  placeholder: 'location_lease_year_remaining_placeholder',
  inputMode: 'numeric',
  maxLength: 3,
  errorOf: (_finding, t) => t('location_lease_year_remaining_error'),
  valueAtom: valueIn(facts.leaseYearRemainingAtom),
  input: [facts.setLeaseYearRemainingActionAtom, facts.setLeaseYearRemainingResultAtom],
  checkAtom: validateLeaseYearRemainingResultAtom,
});

/** Pressing the chosen chip takes the choice back. */
function TitleTypeChips(field: Field<string>) {
  const { name, value, setValue, isEditable, hasError, error } = useField(field);
  const options = useAtomValue(facts.titleTypesOptionsAtom);
  return (
    <FieldFrame fieldName={field.field} hasError={hasError}>
      <FieldChoices title={name} error={error} testID={field.testID}>
        {options.map(({ code, description }) => (
          <Chip
            key={code}
            testID={`${field.testID}-option-${code}`}
            active={code === value}
            disabled={!isEditable}
            onPress={() => setValue(code === value ? '' : code)}
          >
            <Chip.Text>{description}</Chip.Text>
          </Chip>
        ))}
      </FieldChoices>
    </FieldFrame>
  );
}

export const TitleType = fieldOf(TitleTypeChips, {
  field: FieldName.TitleType,
  permission: ListingEditPermissionsKey.TitleType,
  title: 'location_title_type_title',
  testID: 'test-title-type',
  valueAtom: valueIn(facts.titleTypeAtom),
  input: [facts.setTitleTypeActionAtom, facts.setTitleTypeResultAtom],
  checkAtom: validateTitleTypeResultAtom,
});

export const LandTitleType = fieldOf(PickerField, {
  field: FieldName.LandTitleType,
  permission: ListingEditPermissionsKey.LandTitleType,
  title: 'location_land_title_type_title',
  testID: 'test-land-title-type',
  optionTestID: 'test-land-title-type-option-',
  valueAtom: valueIn(facts.landTitleTypeAtom),
  input: [facts.setLandTitleTypeActionAtom, facts.setLandTitleTypeResultAtom],
  checkAtom: validateLandTitleTypeResultAtom,
  optionsAtom: facts.landTitleTypesOptionsAtom,
});

export const BumiLot = fieldOf(PickerField, {
  field: FieldName.BumiLot,
  permission: ListingEditPermissionsKey.BumiLot,
  title: 'location_bumi_lot_title',
  isOptionalAtom: trueAtom,
  testID: 'test-bumi-lot',
  optionTestID: 'test-bumi-lot-option-',
  valueAtom: valueIn(facts.bumiLotAtom),
  input: [facts.setBumiLotActionAtom, facts.setBumiLotResultAtom],
  optionsAtom: facts.bumiLotOptionsAtom,
});

export const CompletionYear = fieldOf(PausedField, {
  field: FieldName.CompletionYear,
  permission: ListingEditPermissionsKey.CompletionYear,
  title: 'location_completion_year_title',
  isOptionalAtom: trueAtom,
  testID: 'test-completion-year',
  placeholder: 'location_completion_year_placeholder',
  inputMode: 'numeric',
  maxLength: 4,
  valueAtom: valueIn(facts.completionYearAtom),
  input: [facts.setCompletionYearActionAtom, facts.setCompletionYearResultAtom],
  checkAtom: validateCompletionYearResultAtom,
});

function DeveloperNameControl(field: PausedFieldProps) {
  const t = useStepTexts();
  const name = useAtomValue(field.valueAtom);
  const isKnown = useAtomValue(isProjectVerifiedAtom);
  if (!isKnown) return <PausedField {...field} />;
  if (!name) return null;
  return (
    <FieldFrame fieldName={field.field} hasError={false}>
      <Text typography="label/s">{t(field.title)}</Text>
      <Text typography="body/s">{name}</Text>
    </FieldFrame>
  );
}

/** The developer of a known project is only shown. */
export const DeveloperName = fieldOf(DeveloperNameControl, {
  field: FieldName.DeveloperName,
  title: 'location_developer_name_title',
  placeholder: 'location_developer_name_placeholder',
  isOptionalAtom: trueAtom,
  testID: 'test-developer-name',
  maxLength: 100,
  returnKeyType: 'next',
  valueAtom: valueIn(facts.developerNameAtom),
  input: [facts.setDeveloperNameActionAtom, facts.setDeveloperNameResultAtom],
});

export const Direction = fieldOf(PickerField, {
  field: FieldName.Direction,
  permission: ListingEditPermissionsKey.Direction,
  title: 'location_direction_title',
  isOptionalAtom: trueAtom,
  testID: 'test-direction',
  optionTestID: 'test-direction-option-',
  valueAtom: valueIn(facts.directionAtom),
  input: [facts.setDirectionActionAtom, facts.setDirectionResultAtom],
  optionsAtom: facts.directionOptionsAtom,
});
