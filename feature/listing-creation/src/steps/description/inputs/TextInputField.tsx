import { type ReactNode, useRef } from 'react';
import type { TextInput } from 'react-native';
import type { Field } from '../../fields/Field';
import { FieldFrame } from '../../fields/FieldFrame';
import { FieldInput } from '../../fields/FieldInput';
import { useField } from '../../fields/useField';
import { useDebouncedLocalState } from '../../frame/useDebouncedLocalState';

interface Props {
  options: Field<string>;
  /** Beside the title, such as that the text is required. */
  note?: string;
  titleButton?: ReactNode;
  /** Stands below the input, for the text so far. */
  renderHelp?: (text: string) => ReactNode;
  minHeight?: number;
}

/** A longer text. The draft gets it when the agent pauses, and it shows what the draft gets otherwise. */
export function TextInputField({ options, note, titleButton, renderHelp, minHeight }: Props) {
  const input = useRef<TextInput>(null);
  const { t, name, value, setValue, isEditable, hasError, error } = useField(options);
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: value,
    onUpdate: setValue,
  });
  return (
    <FieldFrame fieldName={options.field} hasError={hasError} inputRef={input}>
      <FieldInput
        inputRef={input}
        title={name}
        note={note}
        titleButton={titleButton}
        placeholder={t('text_input_placeholder', { text: name.toLowerCase() })}
        multiline
        style={{ minHeight }}
        value={localValue}
        onChangeText={handleChange}
        disabled={!isEditable}
        hasError={hasError}
        error={error}
        help={renderHelp?.(localValue)}
        testID={options.testID}
      />
    </FieldFrame>
  );
}
