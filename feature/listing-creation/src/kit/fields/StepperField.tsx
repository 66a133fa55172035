import { RoundButton } from '@tessel/button';
import { MinusSmallOutline, PlusAddSmallOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { useTessel } from '@tessel/theme';
import { type Atom, atom, useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { StepperAction } from '../../draft/details';
import type { Field } from './Field';
import { FieldError } from './FieldError';
import { FieldFrame } from './FieldFrame';
import { useField } from './useField';
import { useStepTexts } from './useStepTexts';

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
      {error && <FieldError testID={`${options.testID}-input-error-message`}>{error}</FieldError>}
    </FieldFrame>
  );
}

interface StepperCounterProps {
  label: string;
  /** Beside the label, such as that the field is optional. */
  note?: string;
  value: number | null;
  /** Shown in the place of the number. */
  description?: string;
  max: number;
  min?: number;
  disabled?: boolean;
  onMinus: () => void;
  onPlus: () => void;
  testIDPrefix: string;
}

/** Counts something, one press at a time. */
function StepperCounter({
  label,
  note,
  value,
  description = value?.toString() ?? '–',
  max,
  min = 0,
  disabled = false,
  onMinus,
  onPlus,
  testIDPrefix,
}: StepperCounterProps) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  return (
    <View style={[styles.row, { gap: spacing('x2') }]}>
      <View style={[styles.row, styles.label, { columnGap: spacing('x1') }]}>
        <Text typography="label/s" testID={`${testIDPrefix}-label`} style={shrinking}>
          {label}
        </Text>
        {note && <Text typography="label/xs">{note}</Text>}
      </View>
      <RoundButton
        small
        aria-label={t('stepper_less', { label })}
        testID={`${testIDPrefix}-minus`}
        disabled={disabled || (value !== null && value <= min)}
        onPress={onMinus}
      >
        <MinusSmallOutline />
      </RoundButton>
      <Text
        typography="label/m"
        aria-live="polite"
        testID={`${testIDPrefix}-value`}
        style={styles.value}
      >
        {description}
      </Text>
      <RoundButton
        small
        aria-label={t('stepper_more', { label })}
        testID={`${testIDPrefix}-plus`}
        disabled={disabled || (value !== null && value >= max)}
        onPress={onPlus}
      >
        <PlusAddSmallOutline />
      </RoundButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, flexWrap: 'wrap' },
  value: { minWidth: 56, textAlign: 'center' },
});
