import type { Field } from '../../../kit/fields/Field';
import type { FieldInputProps } from '../../../kit/fields/FieldInput';
import { TypedField } from '../../../kit/fields/TypedField';
import { useField } from '../../../kit/fields/useField';
import { useDebouncedLocalState } from '../../../kit/frame/useDebouncedLocalState';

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
  const state = useField(options);
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: state.value?.toString(),
    onUpdate: state.setValue,
  });
  return (
    <TypedField
      options={options}
      state={state}
      scrollName={scrollName}
      {...(!hasTitle && { title: undefined })}
      titleButton={titleButton}
      placeholder={state.t(placeholder)}
      aria-label={state.name}
      maxLength={maxLength}
      inputMode={inputMode}
      returnKeyType={returnKeyType}
      value={localValue}
      onChangeText={handleChange}
      testIDs={{ input: `${options.testID}-input`, ...testIDs }}
    />
  );
}
