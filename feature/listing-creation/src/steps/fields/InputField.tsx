import { t as translate } from '@core/i18n';
import { type Atom, atom, useAtomValue } from 'jotai';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import type { Field } from './Field';
import { FieldFrame } from './FieldFrame';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { useField } from './useField';

export interface InputFieldProps
  extends Field<string | number, string>,
    Pick<FieldInputProps, 'maxLength' | 'inputMode' | 'multiline'> {
  /** Whether the title says enough, as in a short input. */
  isShort?: boolean;
  /** Whether the input is for money. */
  hasCurrency?: boolean;
  /** The key of what stands behind the input. */
  unit?: string;
  /** The same, where the market's own lists name it. */
  unitAtom?: Atom<string | undefined>;
}

const noUnitAtom = atom(undefined);

/** A field that is typed. Each keystroke goes to the draft, which the input does not follow. */
export function InputField({
  maxLength,
  inputMode,
  multiline,
  isShort,
  hasCurrency,
  unit,
  unitAtom = noUnitAtom,
  ...options
}: InputFieldProps) {
  const input = useRef<TextInput>(null);
  const { t, name, note, value, setValue, isEditable, hasError, error } = useField(options);
  const ownUnit = useAtomValue(unitAtom);
  return (
    <FieldFrame fieldName={options.field} hasError={hasError} inputRef={input}>
      <FieldInput
        inputRef={input}
        title={name}
        note={note}
        prefix={hasCurrency ? translate('currency_sign') : undefined}
        suffix={unit ? t(unit) : ownUnit}
        placeholder={isShort ? '' : t('text_input_placeholder', { text: name.toLowerCase() })}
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
