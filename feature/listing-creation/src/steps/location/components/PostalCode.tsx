import { FieldName } from '@core/local-database';
import { atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { getPostalCodeMaxLength } from '../../../data/project/postalCodeOf';
import { validatePostalCodeResultAtom } from '../../../draft/checks/locationChecks';
import { SheetPicker } from '../../../kit';
import { type Field, trueAtom } from '../../../kit/fields/Field';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useField } from '../../../kit/fields/useField';
import { useDebouncedLocalState } from '../../../kit/frame/useDebouncedLocalState';
import { valueIn } from '../state/answers';
import * as postalCode from '../state/postalCode';
import { PausedField } from './PausedField';

type PostalCodeField = Field<string | number, string>;

/** An address without a code cannot be chosen by it. */
const choicesAtom = atom((get) =>
  get(postalCode.postalCodeOptionsAtom).filter(({ value }) => value),
);

function PostalCodeControl(field: PostalCodeField) {
  const choices = useAtomValue(choicesAtom);
  const { buildProfile } = useAtomValue(postalCode.postalCodeAtom);
  return choices.length > 0 ? (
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
        options={useAtomValue(choicesAtom)}
        value={localValue}
        displayValue={localValue}
        onChange={handleChange}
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
  errorOf: (_finding, t) => t('location_postal_code_error'),
});
