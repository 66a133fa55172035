import { DefaultSurfaceForeground, Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { type ColorToken, useTessel } from '@tessel/theme';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type DateState, getDateStyle } from './getDateStyle';

type DateCellProps = {
  text: string;
  label?: string;
  state: DateState;
  disabled: boolean;
  onPress: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A day, a month or a year to pick. */
export function DateCell({
  text,
  label = text,
  state,
  disabled,
  onPress,
  testID,
  style,
}: DateCellProps) {
  const tessel = useTessel();
  let color: ColorToken = disabled ? 'text/inactive/primary' : 'text/active/primary';
  if (state.selected) color = 'text/active/tertiary';

  return (
    <Surface.Pressable
      accessibilityRole="button"
      aria-label={label}
      aria-selected={state.selected}
      testID={testID}
      disabled={disabled}
      foregroundColor={DefaultSurfaceForeground}
      onPress={onPress}
      style={[styles.cell, style, getDateStyle(tessel, state)]}
    >
      <Text typography="body/xs" color={color} style={disabled && styles.disabled}>
        {text}
      </Text>
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { height: 40, marginBottom: 8, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.6 },
});
