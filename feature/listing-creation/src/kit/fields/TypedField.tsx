import { useRef } from 'react';
import type { TextInput } from 'react-native';
import type { Field } from './Field';
import { FieldFrame } from './FieldFrame';
import { FieldInput, type FieldInputProps } from './FieldInput';
import type { useField } from './useField';

interface Props extends Omit<FieldInputProps, 'testID'> {
  options: Pick<Field<never>, 'field' | 'testID'>;
  /** The field as `useField` finds it. */
  state: Pick<
    ReturnType<typeof useField>,
    't' | 'name' | 'note' | 'isEditable' | 'hasError' | 'error'
  >;
  /** Under which the step scrolls to the field, where it is not the field's own name. */
  scrollName?: string;
}

/** The input of a field that is typed, at its place in the step. */
export function TypedField({ options, state, scrollName = options.field, ...input }: Props) {
  const ref = useRef<TextInput>(null);
  const { t, name, note, isEditable, hasError, error } = state;
  return (
    <FieldFrame fieldName={scrollName} hasError={hasError} inputRef={ref}>
      <FieldInput
        inputRef={ref}
        title={name}
        note={note}
        placeholder={t('text_input_placeholder', { text: name.toLowerCase() })}
        disabled={!isEditable}
        hasError={hasError}
        error={error}
        testID={options.testID}
        {...input}
      />
    </FieldFrame>
  );
}
