import { withDecimalPoint } from '@core/i18n';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { StepButton } from '@vd/kit/StepButton';
import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
import { AccessibilityInfo, TextInput, View } from 'react-native';

export interface NumericTextInputStepperProps {
  id?: string;
  value: number;
  onValueChange: (value: number) => void;
  min: number;
  max: number;
  /** Rests the buttons. What has been typed can always be mended. */
  disabled?: boolean;
  error?: boolean;
  errorText?: string;
  accessibilityLabel?: string;
}

/** A number to type, or to reach in steps within its bounds. */
export function NumericTextInputStepper({
  id,
  value,
  onValueChange,
  min,
  max,
  disabled,
  error,
  errorText,
  accessibilityLabel,
}: NumericTextInputStepperProps) {
  const { stepper } = useTheme();
  const [typed, setTyped] = useState('');
  // "4." and an emptied field are numbers in the making.
  const text = Number(typed) === value ? typed : String(value);

  const handleChangeText = (entry: string) => {
    const next = withDecimalPoint(entry);
    const number = Number(next);
    if (Number.isNaN(number)) return;
    setTyped(next);
    if (number !== value) onValueChange(number);
  };

  const step = (next: number) => {
    onValueChange(next);
    // What changes in a field is read only while one types.
    AccessibilityInfo.announceForAccessibility(String(next));
  };

  return (
    <View>
      <View style={stepper.inputContainer}>
        <StepButton
          id={id}
          direction="decrease"
          disabled={disabled || value <= min}
          onPress={() => step(Math.min(value - 1, max))}
        />
        <TextInput
          accessibilityLabel={accessibilityLabel}
          {...injectViewId(id)}
          inputMode="decimal"
          selectTextOnFocus
          value={text}
          onChangeText={handleChangeText}
          style={[stepper.input, error && stepper.errorInput]}
        />
        <StepButton
          id={id}
          direction="increase"
          disabled={disabled || value >= max}
          onPress={() => step(Math.max(value + 1, min))}
        />
      </View>
      {error && !!errorText && (
        <Text type={Text.types.Caption} style={stepper.errorText} role="alert">
          {errorText}
        </Text>
      )}
    </View>
  );
}
