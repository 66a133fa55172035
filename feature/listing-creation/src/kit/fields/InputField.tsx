import { t as translate } from '@core/i18n';
import { type Atom, atom, useAtomValue } from 'jotai';
import type { Field } from './Field';
import type { FieldInputProps } from './FieldInput';
import { TypedField } from './TypedField';
import { useField } from './useField';
import { useTypedText } from './useTypedText';

export interface InputFieldProps
  extends Field<string | number, string>,
    Pick<FieldInputProps, 'maxLength' | 'inputMode' | 'multiline'> {
  /** Whether it shares its line with another one. Its title says enough. */
  isShort?: boolean;
  /** Whether the input is for money. */
  hasCurrency?: boolean;
  /** The key of what stands behind the input. */
  unit?: string;
  /** The same, where the market's own lists name it. */
  unitAtom?: Atom<string | undefined>;
}

const noUnitAtom = atom(undefined);

/** A field that is typed. Each keystroke goes to the draft. */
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
  const state = useField(options);
  const text = useTypedText(state.value, state.setValue);
  const ownUnit = useAtomValue(unitAtom);
  return (
    <TypedField
      options={options}
      state={state}
      prefix={hasCurrency ? translate('currency_sign') : undefined}
      suffix={unit ? state.t(unit) : ownUnit}
      {...(isShort && { placeholder: '', isNoteBelow: true })}
      inputMode={inputMode}
      multiline={multiline}
      maxLength={maxLength}
      {...text}
    />
  );
}
