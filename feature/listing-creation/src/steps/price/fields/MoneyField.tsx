import { t as translate } from '@core/i18n';
import { type Atom, useAtomValue } from 'jotai';
import { useState } from 'react';
import type { Field } from '../../fields/Field';
import { TypedField } from '../../fields/TypedField';
import { useField } from '../../fields/useField';

export interface MoneyFieldProps extends Field<number, string> {
  /** How many characters may be typed, with the commas between them. */
  maxLengthAtom: Atom<number>;
}

const grouped = (digits: string) => (digits ? Number(digits).toLocaleString() : '');

/** A sum of money, whose digits stand in groups while it is typed. The draft gets the digits. */
export function MoneyField({ maxLengthAtom, ...options }: MoneyFieldProps) {
  const state = useField(options);
  const [text, setText] = useState(grouped(state.value?.toString() ?? ''));

  function change(typed: string) {
    const digits = typed.replace(/\D/g, '');
    setText(grouped(digits));
    state.setValue(digits);
  }

  return (
    <TypedField
      options={options}
      state={state}
      prefix={translate('currency_sign')}
      inputMode="numeric"
      maxLength={useAtomValue(maxLengthAtom)}
      value={text}
      onChangeText={change}
    />
  );
}
