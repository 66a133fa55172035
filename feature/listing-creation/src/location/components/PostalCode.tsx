import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  getPostalCodeMaxLength,
  InvalidPostalCode,
} from '../../fields/validation/ValidatePostalCodeUseCase';
import { validatePostalCodeResultAtom } from '../../steps/frame/checks/locationChecks';
import { useDebouncedLocalState } from '../../steps/frame/useDebouncedLocalState';
import {
  postalCodeAtom,
  postalCodeOptionsAtom,
  setPostalCodeActionAtom,
  setPostalCodeResultAtom,
} from '../state/postalCode';
import { fieldOf } from './fieldOf';
import { LocationPicker } from './LocationPicker';
import { LocationText } from './LocationText';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

/** What both ways to give a postal code share. */
function usePostalCode() {
  const t = useLocationTexts();
  const failure = useFailure(validatePostalCodeResultAtom);
  const isUnknown = failure instanceof InvalidPostalCode;
  return {
    fieldName: FieldName.PostalCode,
    fieldKey: ListingEditPermissionsKey.PostalCode,
    title: 'location_postal_code_title',
    testID: 'test-postal-code',
    hasError: failure !== undefined,
    error: t(isUnknown ? 'location_postal_code_error' : 'location_postal_code_unchecked'),
  };
}

function PostalCodeDropdown() {
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: useAtomValue(postalCodeAtom).value,
    onUpdate: useSetAtom(setPostalCodeActionAtom),
  });
  return (
    <LocationPicker
      {...usePostalCode()}
      value={localValue}
      displayValue={localValue}
      options={useAtomValue(postalCodeOptionsAtom)}
      onChange={handleChange}
    />
  );
}

function PostalCodeText() {
  const { value, buildProfile } = useAtomValue(postalCodeAtom);
  return (
    <LocationText
      {...usePostalCode()}
      placeholder="location_postal_code_placeholder"
      inputMode="numeric"
      maxLength={getPostalCodeMaxLength(buildProfile)}
      isOptional
      value={value}
      onUpdate={useSetAtom(setPostalCodeActionAtom)}
    />
  );
}

function PostalCodeControl() {
  const hasOptions = useAtomValue(postalCodeOptionsAtom).some(({ value }) => value);
  return hasOptions ? <PostalCodeDropdown /> : <PostalCodeText />;
}

/** A known project has its postal codes; elsewhere the agent types one. */
export const PostalCode = fieldOf(
  FieldName.PostalCode,
  [setPostalCodeResultAtom],
  PostalCodeControl,
);
