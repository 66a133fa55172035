import { type Atom, atom, useAtomValue } from 'jotai';
import type { ReactElement } from 'react';
import { SheetPicker } from '../SheetPicker';
import type { Field } from './Field';
import { FieldFrame } from './FieldFrame';
import { useField } from './useField';

export interface PickerFieldProps extends Field<string> {
  optionsAtom: Atom<readonly { code: string; description: string }[]>;
  /** With which the test ids of the options begin. */
  optionTestID?: string;
  /** What shows as chosen, where it is not the description of an option. */
  displayAtom?: Atom<string | null | undefined>;
  /** Stands below the options. */
  footer?: ReactElement;
}

const undefinedAtom = atom(undefined);

/** A field whose value is chosen from a list in a sheet. */
export function PickerField({
  optionsAtom,
  optionTestID,
  displayAtom = undefinedAtom,
  footer,
  ...options
}: PickerFieldProps) {
  const { t, name, note, value, setValue, isEditable, hasError, error } = useField(options);
  const choices = useAtomValue(optionsAtom);
  return (
    <FieldFrame fieldName={options.field} hasError={hasError}>
      <SheetPicker
        title={name}
        subtitle={note}
        placeholder={t('select_an_option')}
        options={choices.map(({ code, description }) => ({ value: code, label: description }))}
        value={value}
        displayValue={useAtomValue(displayAtom)}
        onChange={setValue}
        disabled={!isEditable}
        error={error}
        footer={footer}
        testID={options.testID}
        optionTestID={optionTestID ?? `${options.testID}-input-dropdown-dropdown-item-`}
      />
    </FieldFrame>
  );
}
