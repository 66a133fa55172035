import type { Field } from '../../steps/fields/Field';
import { FieldFrame } from '../../steps/fields/FieldFrame';
import { FieldInput, type FieldInputProps } from '../../steps/fields/FieldInput';
import { useField } from '../../steps/fields/useField';
import { useDebouncedLocalState } from '../../steps/frame/useDebouncedLocalState';

export interface PausedFieldProps
  extends Field<string | number, string>,
    Pick<FieldInputProps, 'maxLength' | 'inputMode' | 'returnKeyType' | 'titleButton' | 'testIDs'> {
  /** The key of what stands in it while it is empty. */
  placeholder: string;
  /** Under which the step scrolls to the field, where it is not the field's own name. */
  scrollName?: string;
  hasTitle?: boolean;
}

/** A text that reaches the draft when the typing pauses, and follows the draft otherwise. */
export function PausedField({
  placeholder,
  scrollName,
  hasTitle = true,
  maxLength,
  inputMode,
  returnKeyType,
  titleButton,
  testIDs,
  ...options
}: PausedFieldProps) {
  const { t, name, note, value, setValue, isEditable, hasError, error } = useField(options);
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: value?.toString(),
    onUpdate: setValue,
  });
  return (
    <FieldFrame fieldName={scrollName ?? options.field} hasError={hasError}>
      <FieldInput
        title={hasTitle ? name : undefined}
        note={note}
        titleButton={titleButton}
        placeholder={t(placeholder)}
        aria-label={name}
        maxLength={maxLength}
        inputMode={inputMode}
        returnKeyType={returnKeyType}
        value={localValue}
        onChangeText={handleChange}
        disabled={!isEditable}
        hasError={hasError}
        error={error}
        testID={options.testID}
        testIDs={{ input: `${options.testID}-input`, ...testIDs }}
      />
    </FieldFrame>
  );
}
