import { Surface } from '@tessel/surface';
import type { TextProps } from '@tessel/text';
import { oncePerTheme, useTessel, withStaticProperties } from '@tessel/theme';
import { Children } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlText } from './ControlText';
import { hoverBackground } from './hoverBackground';
import { SwitchIndicator } from './SwitchIndicator';
import { SwitchProvider } from './SwitchProvider';
import { type ControlProps, useControl } from './useControl';
import { useSwitchText } from './useSwitchText';

export type SwitchProps = ControlProps & {
  checked?: boolean;
  /** Called with the value before the press. */
  onCheckedChange?: (checked: boolean) => void;
  /** Shows a spinner. The switch can still be pressed. */
  isLoading?: boolean;
};

const rowStyle = oncePerTheme(
  ({ spacing }) =>
    StyleSheet.create({
      row: {
        flexDirection: 'row',
        paddingVertical: spacing('x4'),
        paddingHorizontal: spacing('x3'),
      },
    }).row,
);

function SwitchRoot({
  checked,
  onCheckedChange,
  isLoading,
  style,
  children,
  testID = 'tessel-switch',
  ...rest
}: SwitchProps) {
  const hasContent = Children.toArray(children).length > 0;
  const { props, state } = useControl(rest, () => onCheckedChange?.(Boolean(checked)));
  return (
    <Surface.Pressable
      accessibilityRole="switch"
      aria-checked={Boolean(checked)}
      aria-busy={isLoading}
      backgroundColor={hoverBackground(state)}
      {...props}
      testID={testID}
      style={[rowStyle(useTessel()), !hasContent && styles.alone, style]}
    >
      <SwitchProvider checked={checked} state={state} isLoading={isLoading}>
        {hasContent && <View style={styles.content}>{children}</View>}
        <SwitchIndicator />
      </SwitchProvider>
    </Surface.Pressable>
  );
}
SwitchRoot.displayName = 'Switch';

const SwitchLabel = (text: TextProps) => (
  <ControlText typography="body/s" color={useSwitchText().textColor} {...text} />
);

const SwitchSecondaryText = (text: TextProps) => (
  <ControlText typography="body/xs" color={useSwitchText().secondaryTextColor} {...text} />
);

/** Turns something on and off, beside the content that it is about. */
export const Switch = withStaticProperties(SwitchRoot, {
  Indicator: SwitchIndicator,
  Label: SwitchLabel,
  SecondaryText: SwitchSecondaryText,
});

const styles = StyleSheet.create({ alone: { alignSelf: 'flex-start' }, content: { flex: 1 } });
