import { t as translate } from '@core/i18n';
import { type Atom, useAtomValue } from 'jotai';
import { formatNumberWithCommas } from '../../../base/formatNumberWithCommas';
import type { Field } from '../../../kit/fields/Field';
import { TypedField } from '../../../kit/fields/TypedField';
import { useField } from '../../../kit/fields/useField';
import { useTypedText } from '../../../kit/fields/useTypedText';
import { wholeOf } from '../../../kit/fields/wholeOf';

export interface MoneyFieldProps extends Field<number, string> {
  /** How many characters may be typed, with the commas between them. */
  maxLengthAtom: Atom<number>;
}

/** Not as the phone writes numbers: it may have digits of its own, which could not be read back. */
const grouped = (digits: string) => (digits ? formatNumberWithCommas(Number(digits)) : '');

/** A sum of money, whose digits stand in groups while it is typed. The draft gets the digits. */
export function MoneyField({ maxLengthAtom, ...options }: MoneyFieldProps) {
  const state = useField(options);
  const { value, onChangeText, onBlur } = useTypedText(state.value, state.setValue);
  return (
    <TypedField
      options={options}
      state={state}
      prefix={translate('currency_sign')}
      inputMode="numeric"
      maxLength={useAtomValue(maxLengthAtom)}
      value={grouped(value)}
      onChangeText={(typed) => onChangeText(wholeOf(typed))}
      onBlur={onBlur}
    />
  );
}
