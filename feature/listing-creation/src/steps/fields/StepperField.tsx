import { Text } from '@tessel/text';
import { type Atom, atom, useAtomValue } from 'jotai';
import { StepperAction } from '../../fields/details';
import type { Field } from './Field';
import { FieldFrame } from './FieldFrame';
import { StepperCounter } from './StepperCounter';
import { useField } from './useField';

type Options = readonly { code: number; description: string }[];

export interface StepperFieldProps extends Field<number, StepperAction> {
  /** What the numbers are called. */
  optionsAtom?: Atom<Options>;
  /** The key of what shows before anything is counted. */
  placeholder?: string;
  max: number;
  min?: number;
}

const noOptionsAtom = atom<Options>([]);

/** A field that counts something. */
export function StepperField({
  optionsAtom = noOptionsAtom,
  placeholder,
  max,
  min,
  ...options
}: StepperFieldProps) {
  const { t, name, note, value, setValue, isEditable, hasError, error } = useField(options);
  const option = useAtomValue(optionsAtom).find(({ code }) => code === value);
  const count = value ?? null;
  return (
    <FieldFrame fieldName={options.field} hasError={hasError}>
      <StepperCounter
        label={name}
        note={note}
        value={count}
        description={count === null && placeholder ? t(placeholder) : option?.description}
        max={max}
        min={min}
        disabled={!isEditable}
        onMinus={() => setValue(StepperAction.Minus)}
        onPlus={() => setValue(StepperAction.Add)}
        testIDPrefix={options.testID}
      />
      {error && (
        <Text
          typography="caption/xs"
          color="text/error/primary"
          testID={`${options.testID}-input-error-message`}
        >
          {error}
        </Text>
      )}
    </FieldFrame>
  );
}
