import { t as translate } from '@core/i18n';
import { type Atom, useAtomValue } from 'jotai';
import { formatNumberWithCommas } from '../../base/formatNumberWithCommas';
import type { Field } from '../../kit/fields/Field';
import { TypedField } from '../../kit/fields/TypedField';
import { useField } from '../../kit/fields/useField';
import { useTypedText } from '../../kit/fields/useTypedText';
import { wholeOf } from '../../kit/fields/wholeOf';

export interface MoneyFieldProps extends Field<number, string> {
  /** How many characters may be typed, with the commas between them. */
  maxLengthAtom: Atom<number>;
}

/** Not as the phone writes numbers: it may have digits of its own, which could not be read back. */
const grouped = (sum: string) =>
  sum && formatNumberWithCommas(Number.parseInt(sum, 10)) + (sum.endsWith('.') ? '.' : '');

/** A sum of money, whose digits stand in groups while it is typed. The draft gets the digits. */
export function MoneyField({ maxLengthAtom, ...options }: MoneyFieldProps) {
  const state = useField(options);
  const { value, onChangeText, onBlur } = useTypedText(state.value, (sum) =>
    state.setValue(wholeOf(sum)),
  );
  const maxLength = useAtomValue(maxLengthAtom);

  function change(typed: string) {
    const digits = wholeOf(typed);
    // The input itself would cut a pasted "SGD 2,500,000", and leave a tenth of it.
    if (grouped(digits).length > maxLength) return;
    // A typed point stays, or the cents behind it would become digits of the sum.
    const hasPoint =
      typed.endsWith('.') || (value.endsWith('.') && typed.startsWith(grouped(value)));
    onChangeText(digits && hasPoint ? `${digits}.` : digits);
  }

  return (
    <TypedField
      options={options}
      state={state}
      prefix={translate('currency_sign')}
      inputMode="numeric"
      value={grouped(value)}
      onChangeText={change}
      onBlur={onBlur}
    />
  );
}
