import { t as translate } from '@core/i18n';
import { type Atom, useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { Field } from '../../fields/Field';
import { FieldFrame } from '../../fields/FieldFrame';
import { FieldInput } from '../../fields/FieldInput';
import { useField } from '../../fields/useField';

export interface MoneyFieldProps extends Field<number, string> {
  /** How many characters may be typed, with the commas between them. */
  maxLengthAtom: Atom<number>;
}

const grouped = (digits: string) => (digits ? Number(digits).toLocaleString() : '');

/** A sum of money, whose digits stand in groups while it is typed. The draft gets the digits. */
export function MoneyField({ maxLengthAtom, ...options }: MoneyFieldProps) {
  const input = useRef<TextInput>(null);
  const { t, name, note, value, setValue, isEditable, hasError, error } = useField(options);
  const [text, setText] = useState(grouped(value?.toString() ?? ''));

  function change(typed: string) {
    const digits = typed.replace(/\D/g, '');
    setText(grouped(digits));
    setValue(digits);
  }

  return (
    <FieldFrame fieldName={options.field} hasError={hasError} inputRef={input}>
      <FieldInput
        inputRef={input}
        title={name}
        note={note}
        prefix={translate('currency_sign')}
        placeholder={t('text_input_placeholder', { text: name.toLowerCase() })}
        inputMode="numeric"
        maxLength={useAtomValue(maxLengthAtom)}
        value={text}
        onChangeText={change}
        disabled={!isEditable}
        hasError={hasError}
        error={error}
        testID={options.testID}
      />
    </FieldFrame>
  );
}
