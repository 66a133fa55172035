/*
 * Offers the postal code as a dropdown when there are codes to choose from, and as a typed numeric
 * field otherwise. Both controls get the same field definition from fieldOf and write through the
 * same setValue, after a pause. The choice is made anew at each render, so a change of options can
 * swap one control for the other.
 */
import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { getPostalCodeMaxLength } from '../../fields/validation/ValidatePostalCodeUseCase';
import { type Field, trueAtom } from '../../steps/fields/Field';
import { FieldFrame } from '../../steps/fields/FieldFrame';
import { fieldOf } from '../../steps/fields/fieldOf';
import { useField } from '../../steps/fields/useField';
import { validatePostalCodeResultAtom } from '../../steps/frame/checks/locationChecks';
import { useDebouncedLocalState } from '../../steps/frame/useDebouncedLocalState';
import { SheetPicker } from '../../widgets';
import * as postalCode from '../state/postalCode';
import { valueIn } from '../state/valueIn';
import { PausedField } from './PausedField';

/**
 * The value may come in as a number, hence the toString() before it is shown; what is written back
 * is text.
 */
type PostalCodeField = Field<string | number, string>;

/**
 * An option with an empty value does not count: [{ value: "" }] still gives the typed field, while
 * one real code among the options gives the dropdown. The typed field is marked optional after the
 * spread, so that setting wins over the field's own; the dropdown does not get it.
 */
function PostalCodeControl(field: PostalCodeField) {
  const options = useAtomValue(postalCode.postalCodeOptionsAtom);
  const { buildProfile } = useAtomValue(postalCode.postalCodeAtom);
  return options.some(({ value }) => value) ? (
    <PostalCodeDropdown {...field} />
  ) : (
    <PausedField
      {...field}
      isOptionalAtom={trueAtom}
      placeholder="location_postal_code_placeholder"
      inputMode="numeric"
      maxLength={getPostalCodeMaxLength(buildProfile)}
    />
  );
}

/**
 * A component of its own, so its hooks do not depend on the branch taken above. The chosen code is
 * shown at once from the local value, before the draft has it. Choosing an option without a code
 * changes nothing.
 */
function PostalCodeDropdown(field: PostalCodeField) {
  const { t, name, value, setValue, isEditable, hasError, error } = useField(field);
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: value?.toString(),
    onUpdate: setValue,
  });
  return (
    <FieldFrame fieldName={field.field} hasError={hasError}>
      <SheetPicker
        title={name}
        placeholder={t('select_an_option')}
        options={useAtomValue(postalCode.postalCodeOptionsAtom)}
        value={localValue}
        displayValue={localValue}
        // An address may have no code.
        onChange={(code) => code && handleChange(code)}
        disabled={!isEditable}
        error={error}
        testID={field.testID}
      />
    </FieldFrame>
  );
}

/** A known project has its postal codes; elsewhere the agent types one. */
export const PostalCode = fieldOf(PostalCodeControl, {
  field: FieldName.PostalCode,
  permission: ListingEditPermissionsKey.PostalCode,
  title: 'location_postal_code_title',
  testID: 'test-postal-code',
  valueAtom: valueIn(postalCode.postalCodeAtom),
  input: [postalCode.setPostalCodeActionAtom, postalCode.setPostalCodeResultAtom],
  checkAtom: validatePostalCodeResultAtom,
  // The finding is ignored: any failure of the check gives the same text.
  errorOf: (_finding, t) => t('location_postal_code_error'),
});
