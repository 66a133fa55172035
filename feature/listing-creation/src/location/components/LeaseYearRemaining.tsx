/*
 * Renders the remaining lease years as an optional typed field. The value passes from the atom
 * through LocationText to PausedInput, which turns it into text and calls the action atom with the
 * new text once the typing pauses.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateLeaseYearRemainingResultAtom } from '../../steps/frame/checks/locationChecks';
import {
  leaseYearRemainingAtom,
  setLeaseYearRemainingActionAtom,
  setLeaseYearRemainingResultAtom,
} from '../state/facts';
import { fieldOf } from './fieldOf';
import { LocationText } from './LocationText';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

/**
 * The numeric input mode picks a keyboard and does not check the text, so validity rests on the
 * check atom. With maxLength 3, 999 is the largest whole number that fits. The error text is
 * always passed but appears only while hasError is true.
 */
function LeaseYearRemainingText() {
  const t = useLocationTexts();
  return (
    <LocationText
      fieldName={FieldName.LeaseYearRemaining}
      fieldKey={ListingEditPermissionsKey.LeaseYearRemaining}
      title="location_lease_year_remaining_title"
      placeholder="location_lease_year_remaining_placeholder"
      testID="test-lease-year-remaining"
      inputMode="numeric"
      maxLength={3}
      isOptional
      value={useAtomValue(leaseYearRemainingAtom).value}
      onUpdate={useSetAtom(setLeaseYearRemainingActionAtom)}
      hasError={useFailure(validateLeaseYearRemainingResultAtom) !== undefined}
      error={t('location_lease_year_remaining_error')}
    />
  );
}

export const LeaseYearRemaining = fieldOf(
  FieldName.LeaseYearRemaining,
  [setLeaseYearRemainingResultAtom],
  LeaseYearRemainingText,
);
