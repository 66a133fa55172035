import { BadgeCount, type BadgeCountProps } from '@tessel/badge';
import { cloneIcon } from '@tessel/icon';
import type { TesselIconProps } from '@tessel/icons';
import {
  DefaultSurfaceForeground,
  Surface,
  type SurfacePressableProps,
  stateToToken,
} from '@tessel/surface';
import { Text, type TextProps } from '@tessel/text';
import { oncePerTheme, useTessel, withStaticProperties } from '@tessel/theme';
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ICON_SIZE } from './constants';
import { Input } from './Input';
import { useTextField } from './TextFieldProvider';
import {
  backgroundColor,
  borderColor,
  iconColor,
  textBackgroundColor,
  textTextColor,
} from './textFieldColors';

const rowStyle = oncePerTheme(
  ({ spacing }) =>
    StyleSheet.create({
      row: {
        flexDirection: 'row',
        alignItems: 'flex-start',
        paddingHorizontal: spacing('x4'),
        gap: spacing('x1'),
      },
    }).row,
);

function InputRow({ onPress, style, ...surface }: SurfacePressableProps) {
  const field = useTextField();
  const tessel = useTessel();
  return (
    <Surface.Pressable
      // Keyboards and screen readers stop at the input inside.
      accessible={false}
      accessibilityRole={undefined}
      tabIndex={-1}
      backgroundColor={({ disabled }) => backgroundColor({ ...field, disabled })}
      borderColor={({ disabled }) => borderColor({ ...field, disabled })}
      borderWidth={1}
      borderRadius={tessel.formsBorderRadius() === 'small-medium' ? 'small-medium' : 'medium'}
      foregroundColor={DefaultSurfaceForeground}
      {...surface}
      disabled={surface.disabled ?? field.disabled}
      onPress={(event) => {
        onPress?.(event);
        field.input.current?.focus();
      }}
      style={(state) => [rowStyle(tessel), stateToToken(style, state)]}
    />
  );
}
InputRow.displayName = 'TextField.InputLayout';

type InputIconProps = TesselIconProps & {
  onPress?: () => void;
  /** What a press does, for screen readers. */
  'aria-label'?: string;
  children: ReactNode;
};

const iconStyle = oncePerTheme(
  ({ spacing }) => StyleSheet.create({ icon: { marginVertical: spacing('x3') } }).icon,
);

function InputIcon({ children, style, onPress, 'aria-label': label, ...icon }: InputIconProps) {
  const field = useTextField();
  const tessel = useTessel();
  const drawing = cloneIcon(children, {
    width: ICON_SIZE,
    height: ICON_SIZE,
    fill: tessel.color(iconColor(field)),
    style: style ? [iconStyle(tessel), style] : iconStyle(tessel),
    ...icon,
  });
  if (!onPress) return drawing;
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={label}
      disabled={field.disabled}
      hitSlop={10}
      onPress={onPress}
    >
      {drawing}
    </Pressable>
  );
}
InputIcon.displayName = 'TextField.InputLayout.Icon';

/** A unit or a currency beside the input. */
const InputText = memo(({ style, ...text }: TextProps) => {
  const field = useTextField();
  const { borderRadius, color, spacing } = useTessel();
  return (
    <Text
      typography="caption/xs"
      color={textTextColor(field)}
      {...text}
      style={[
        {
          overflow: 'hidden',
          backgroundColor: color(textBackgroundColor(field)),
          borderRadius: borderRadius('small'),
          paddingVertical: spacing('x1'),
          paddingHorizontal: spacing('x2'),
          marginVertical: spacing('x3'),
        },
        style,
      ]}
    />
  );
});
InputText.displayName = 'TextField.InputLayout.Text';

function InputBadge(badge: BadgeCountProps) {
  const { disabled, error } = useTextField();
  const { color } = useTessel();
  const fill = error ? 'text/error/primary' : 'fill/inactive/tertiary';
  return (
    <View style={styles.badge}>
      <BadgeCount style={[styles.count, disabled && { backgroundColor: color(fill) }]} {...badge} />
    </View>
  );
}
InputBadge.displayName = 'TextField.InputLayout.Badge';

/** The bordered row that holds the input. A press anywhere on it begins typing. */
export const InputLayout = withStaticProperties(InputRow, {
  Input,
  Icon: InputIcon,
  Text: InputText,
  Badge: InputBadge,
});

const styles = StyleSheet.create({
  badge: { padding: 2, alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
  // A square for one digit, wider for more.
  count: { height: 16 },
});
