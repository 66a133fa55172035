import { Icon } from '@tessel/icon';
import { LockPrivateFill, type TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { type ColorToken, oncePerTheme, useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  icon: TesselIcon;
  /** A text, or what stands in its place. */
  value: ReactNode;
  underline?: boolean;
  color?: ColorToken;
  /** Of the text. */
  style?: StyleProp<TextStyle>;
  isLocked?: boolean;
}

const rowStyle = oncePerTheme(
  ({ spacing }) =>
    StyleSheet.create({
      row: {
        flexDirection: 'row',
        alignItems: 'center',
        width: '100%',
        gap: spacing('x3'),
        paddingRight: spacing('x4'),
      },
    }).row,
);

/** One fact of the profile. */
export const IconWithText = ({
  icon,
  value,
  underline,
  color,
  style,
  isLocked = false,
  ...pressable
}: Props) => (
  <Pressable
    testID="about-icon-with-text"
    accessibilityRole={pressable.onPress ? 'button' : undefined}
    disabled={!pressable.onPress}
    {...pressable}
    style={rowStyle(useTessel())}
  >
    <Icon icon={icon} color={color} />
    {typeof value === 'string' ? (
      <Text
        typography="body/s"
        underline={underline}
        style={[styles.text, style]}
        testID="about-icon-text"
      >
        {value}
      </Text>
    ) : (
      value
    )}
    {isLocked && <Icon icon={LockPrivateFill} color={color} />}
  </Pressable>
);

const styles = StyleSheet.create({ text: { flex: 1 } });
