/*
 * Draws a list of radios of which the owner holds the chosen value. The group shares that value,
 * the callback and the layout through context. Each radio works out whether it is chosen, then
 * shares the result with its ring and texts through a context of its own. A press only reports, so
 * the ring moves once the owner passes the new value.
 */
import { Surface } from '@tessel/surface';
import type { TextProps } from '@tessel/text';
import { withStaticProperties } from '@tessel/theme';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ControlText } from './ControlText';
import { hoverBackground } from './hoverBackground';
import { RadioGroupProvider, useRadioGroup } from './RadioGroupProvider';
import { RadioIndicator } from './RadioIndicator';
import { RadioProvider } from './RadioProvider';
import { type ControlProps, useControl } from './useControl';
import { useRadioText } from './useRadioText';

export type RadioGroupProps<Value> = {
  value?: Value;
  /** Called with the value of the pressed radio. */
  onValueChange?: (value: Value) => void;
  /** Whether the ring follows the content, which it does unless told otherwise. */
  labelFirst?: boolean;
  children?: ReactNode;
};

/**
 * `Value` ties `value` to the callback's argument for the caller. The context stores both as
 * `unknown`.
 */
const RadioGroupRoot = <Value,>(props: RadioGroupProps<Value>) => <RadioGroupProvider {...props} />;
RadioGroupRoot.displayName = 'RadioGroup';

export type RadioProps = ControlProps & {
  /**
   * The group's `Value` does not reach this type, so a value of the wrong type compiles but never
   * matches.
   */
  value?: unknown;
  /** Drawn in place of the ring, which may then stand among the children. */
  Indicator?: ComponentType;
};

function Radio({
  value,
  Indicator = RadioIndicator,
  style,
  children,
  testID = 'tessel-radio',
  ...rest
}: RadioProps) {
  // The default is applied here rather than in the group, so an explicit `undefined` also puts the
  // content first.
  const { labelFirst = true, ...group } = useRadioGroup();
  const checked = group.value === value;
  // Pressing the chosen radio reports its value again, unlike GroupItem, which stays silent unless
  // told otherwise.
  const { props, state } = useControl(rest, () => group.onValueChange?.(value));
  // The content fills one of two slots around the ring. Changing `labelFirst` moves it to the
  // other slot, so React remounts it and any state inside is lost.
  return (
    <Surface.Pressable
      accessibilityRole="radio"
      aria-checked={checked}
      backgroundColor={hoverBackground(state)}
      {...props}
      testID={testID}
      style={[styles.radio, labelFirst && styles.spread, style]}
    >
      <RadioProvider state={state} value={value} checked={checked}>
        {labelFirst && children}
        <Indicator />
        {!labelFirst && children}
      </RadioProvider>
    </Surface.Pressable>
  );
}
Radio.displayName = 'RadioGroup.Radio';

const RadioLabel = (text: TextProps) => (
  <ControlText typography="body/s" color={useRadioText().textColor} {...text} />
);
RadioLabel.displayName = 'RadioGroup.Radio.Label';

const RadioSecondaryText = (text: TextProps) => (
  <ControlText typography="body/xs" color={useRadioText().secondaryTextColor} {...text} />
);
RadioSecondaryText.displayName = 'RadioGroup.Radio.SecondaryText';

/** A list of which one line is chosen. */
export const RadioGroup = withStaticProperties(RadioGroupRoot, {
  Radio: withStaticProperties(Radio, {
    Indicator: RadioIndicator,
    Label: RadioLabel,
    SecondaryText: RadioSecondaryText,
  }),
});

const styles = StyleSheet.create({
  radio: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12, gap: 12 },
  spread: { justifyContent: 'space-between' },
});
