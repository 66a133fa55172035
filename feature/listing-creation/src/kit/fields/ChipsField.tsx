import { SingleChips } from '@tessel/selection';
import { type Atom, useAtomValue } from 'jotai';
import type { Field } from './Field';
import { FieldChoices } from './FieldChoices';
import { FieldFrame } from './FieldFrame';
import { useField } from './useField';

export interface ChipsFieldProps extends Field<string> {
  optionsAtom: Atom<readonly { code: string; description: string }[]>;
}

/** A field with few options, all in view, of which one is chosen. */
export function ChipsField({ optionsAtom, ...options }: ChipsFieldProps) {
  const { name, note, value, setValue, isEditable, hasError, error } = useField(options);
  const choices = useAtomValue(optionsAtom);
  return (
    <FieldFrame fieldName={options.field} hasError={hasError}>
      <FieldChoices title={name} note={note} error={error} testID={options.testID}>
        <SingleChips value={value} onSelectionChange={(chip) => chip.value && setValue(chip.value)}>
          {choices.map(({ code, description }) => (
            <SingleChips.View
              key={code}
              value={code}
              disabled={!isEditable}
              testID={`${options.testID}-chip-${code}`}
            >
              <SingleChips.View.Label>{description}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </SingleChips>
      </FieldChoices>
    </FieldFrame>
  );
}
