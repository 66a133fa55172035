import type { ReactNode } from 'react';
import type { Field } from '../../../kit/fields/Field';
import { TypedField } from '../../../kit/fields/TypedField';
import { useField } from '../../../kit/fields/useField';
import { useDebouncedLocalState } from '../../../kit/frame/useDebouncedLocalState';

interface Props {
  options: Field<string>;
  /** Beside the title, such as that the text is required. */
  note?: string;
  titleButton?: ReactNode;
  /** Stands below the input. */
  hint?: string;
  /** The same, for the text so far. */
  renderHelp?: (text: string) => ReactNode;
  minHeight?: number;
}

/** A longer text. The draft gets it when the agent pauses, and it shows what the draft gets otherwise. */
export function TextInputField({ options, note, titleButton, hint, renderHelp, minHeight }: Props) {
  const state = useField(options);
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: state.value,
    onUpdate: state.setValue,
  });
  return (
    <TypedField
      options={options}
      state={state}
      note={note}
      titleButton={titleButton}
      multiline
      style={{ minHeight }}
      value={localValue}
      onChangeText={handleChange}
      hint={hint}
      help={renderHelp?.(localValue)}
    />
  );
}
