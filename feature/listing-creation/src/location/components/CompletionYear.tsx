import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateCompletionYearResultAtom } from '../../steps/frame/checks/locationChecks';
import {
  completionYearAtom,
  setCompletionYearActionAtom,
  setCompletionYearResultAtom,
} from '../state/facts';
import { fieldOf } from './fieldOf';
import { LocationText } from './LocationText';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

function CompletionYearText() {
  const t = useLocationTexts();
  const failure = useFailure(validateCompletionYearResultAtom);
  return (
    <LocationText
      fieldName={FieldName.CompletionYear}
      fieldKey={ListingEditPermissionsKey.CompletionYear}
      title="location_completion_year_title"
      placeholder="location_completion_year_placeholder"
      testID="test-completion-year"
      inputMode="numeric"
      maxLength={4}
      isOptional
      value={useAtomValue(completionYearAtom).value}
      onUpdate={useSetAtom(setCompletionYearActionAtom)}
      hasError={failure !== undefined}
      error={failure && t(failure.message)}
    />
  );
}

export const CompletionYear = fieldOf(
  FieldName.CompletionYear,
  [setCompletionYearResultAtom],
  CompletionYearText,
);
