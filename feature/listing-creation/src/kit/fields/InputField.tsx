import { t as translate } from '@core/i18n';
import { formatWithCommas } from '@core/i18n/format';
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
  const ownUnit = useAtomValue(unitAtom);
  const suffix = unit ? state.t(unit) : ownUnit;
  // A measure is read as 1,408. A year is not.
  const isMeasure = typeof state.value === 'number' && suffix;
  const value = isMeasure ? formatWithCommas(Number(state.value)) : state.value;
  const { onChangeText, ...text } = useTypedText(value, state.setValue);
  const read = inputMode && numberReaders[inputMode];
  return (
    <TypedField
      options={options}
      state={state}
      prefix={hasCurrency ? translate('currency_sign') : undefined}
      suffix={suffix}
      {...(isShort && { placeholder: '' })}
      inputMode={inputMode}
      multiline={multiline}
      maxLength={read ? undefined : maxLength}
      hint={inputMode === 'numeric' && hasFraction(text.value) && state.t('whole_number_hint')}
      {...text}
      onChangeText={(typed) => {
        const kept = read ? read(typed) : typed;
        const digits = kept.replace(/\D/g, '');
        if (!read || !maxLength || digits.length <= maxLength) onChangeText(kept);
      }}
    />
  );
}

const withoutUnit = (typed: string) => typed.replace(/[^\d.,]/g, '');
/**
 * What stays of a typed or pasted number. The length counts its digits: an input that cuts
 * "1,200,000 sqft" by itself would leave another number.
 */
const numberReaders: {
  readonly [Mode in FieldInputProps['inputMode'] & string]?: (typed: string) => string;
} = {
  numeric: withoutUnit,
  decimal: withoutUnit,
  // "081-234-5678" is dialled like 0812345678. Phones copy contacts with invisible marks around them.
  tel: (typed) => typed.replace(/[\s().\p{Pd}\p{Cf}]/gu, ''),
};

/** The rest of it is left out, which the field says. */
const hasFraction = (text: string) => /\.\d*[1-9]/.test(text);
