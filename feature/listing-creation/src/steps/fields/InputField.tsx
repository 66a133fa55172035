import { useRef } from 'react';
import type { TextInput } from 'react-native';
import type { Field } from './Field';
import { FieldFrame } from './FieldFrame';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { useField } from './useField';

export interface InputFieldProps
  extends Field<string | number, string>,
    Pick<FieldInputProps, 'maxLength' | 'inputMode' | 'multiline'> {
  /** The key of what stands behind the input. */
  unit?: string;
}

/** A field that is typed. Each keystroke goes to the draft, which the input does not follow. */
export function InputField({ maxLength, inputMode, multiline, unit, ...options }: InputFieldProps) {
  const input = useRef<TextInput>(null);
  const { t, name, note, value, setValue, isEditable, hasError, error } = useField(options);
  return (
    <FieldFrame fieldName={options.field} hasError={hasError} inputRef={input}>
      <FieldInput
        inputRef={input}
        title={name}
        note={note}
        suffix={unit && t(unit)}
        placeholder={t('text_input_placeholder', { text: name.toLowerCase() })}
        inputMode={inputMode}
        multiline={multiline}
        maxLength={maxLength}
        defaultValue={value?.toString()}
        onChangeText={setValue}
        disabled={!isEditable}
        hasError={hasError}
        error={error}
        testID={options.testID}
      />
    </FieldFrame>
  );
}
