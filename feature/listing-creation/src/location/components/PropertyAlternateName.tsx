/*
 * Renders the alternate name as a text input that writes to the draft at each change, without
 * waiting for a pause. While the agent types, a local copy is shown in place of the draft's value,
 * and leaving the field drops that copy. Errors come from two checks, one on the location text and
 * one on the name itself.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  validateAlternatePropertyNameResultAtom,
  validateLocationTextResultAtom,
} from '../../steps/frame/checks/locationChecks';
import { useIsFieldEditable } from '../../steps/frame/useIsFieldEditable';
import {
  alternatePropertyNameAtom,
  setAlternatePropertyNameActionAtom,
  setAlternatePropertyNameResultAtom,
} from '../state/address';
import { fieldOf } from './fieldOf';
import { LocationField } from './LocationField';
import { LocationInput } from './LocationInput';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

function AlternateName() {
  const t = useLocationTexts();
  const value = useAtomValue(alternatePropertyNameAtom).value ?? '';
  const setValue = useSetAtom(setAlternatePropertyNameActionAtom);
  // The permission is that of LocationText, so this name can be edited under the same key as the
  // location search.
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.AlternatePropertyName,
    fieldKey: ListingEditPermissionsKey.LocationText,
  });
  // Both hooks must run at each render; joining them with || would skip the second when the first
  // fails and break the order of hooks.
  const failures = [
    useFailure(validateLocationTextResultAtom),
    useFailure(validateAlternatePropertyNameResultAtom),
  ];
  const hasError = failures.some(Boolean);

  // The draft answers later than the agent types: until the agent leaves the field, the text counts.
  const [typed, setTyped] = useState<string>();
  // Because of ??, an emptied input stays empty: with "Park" in the draft and typed at "", the
  // field shows "". With || the old name would jump back while the agent clears it.
  return (
    <LocationField fieldName="propertyAlternateName" hasError={hasError}>
      <LocationInput
        title={t('location_property_name_en')}
        placeholder={t('location_text_placeholder')}
        testID="test-property-alternate-name"
        titleTestID="test-property-alternate-name-title"
        errorTestID="test-location-text-input-error-message"
        maxLength={100}
        clearButtonMode={isEditable ? 'always' : 'never'}
        disabled={!isEditable}
        value={typed ?? value}
        onChangeText={(text) => {
          // Set along with the draft, so the input keeps the latest letters even if the draft
          // still answers with an older text.
          setTyped(text);
          setValue(text);
        }}
        onBlur={() => setTyped(undefined)}
        hasError={hasError}
        error={t('location_property_name_max_error')}
      />
    </LocationField>
  );
}

/** The English name of a property that has a Thai one. */
export const PropertyAlternateName = fieldOf(
  FieldName.AlternatePropertyName,
  [setAlternatePropertyNameResultAtom],
  AlternateName,
);
