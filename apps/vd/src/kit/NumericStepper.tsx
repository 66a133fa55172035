import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { StepButton } from '@vd/kit/StepButton';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

export interface NumericStepperProps {
  id?: string;
  /** A whole number. */
  value: number;
  onValueChange: (value: number) => void;
  title?: string;
  subTitle?: string;
  /** What the value means. */
  description?: string;
  min?: number;
  max?: number;
  disabled?: boolean;
}

/** Steps through the places of a list. */
export function NumericStepper({
  id,
  value,
  onValueChange,
  title,
  subTitle,
  description,
  min = Number.NEGATIVE_INFINITY,
  max = Number.POSITIVE_INFINITY,
  disabled,
}: NumericStepperProps) {
  const { stepper } = useTheme();
  return (
    <View style={stepper.container} {...injectViewId(id)}>
      <View style={stepper.titles}>
        {!!title && <Text type={Text.types.BodyRegular2}>{title}</Text>}
        {!!subTitle && <Text type={Text.types.Caption}>{subTitle}</Text>}
      </View>
      <StepButton
        id={id}
        direction="decrease"
        disabled={disabled || value <= min}
        onPress={() => onValueChange(value - 1)}
      />
      <Text type={Text.types.BodyBold2} style={stepper.value} aria-live="polite">
        {description}
      </Text>
      <StepButton
        id={id}
        direction="increase"
        disabled={disabled || value >= max}
        onPress={() => onValueChange(value + 1)}
      />
    </View>
  );
}
