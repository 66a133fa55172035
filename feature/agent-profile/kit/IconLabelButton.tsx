import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

interface Props extends TouchableOpacityProps {
  icon?: TesselIcon;
  label: string;
}

const tileStyle = oncePerTheme(
  ({ borderRadius, color, spacing }) =>
    StyleSheet.create({
      tile: {
        width: 94,
        alignItems: 'center',
        justifyContent: 'center',
        padding: spacing('x4'),
        gap: spacing('x3'),
        borderRadius: borderRadius('medium'),
        backgroundColor: color('fill/active/tertiary'),
      },
    }).tile,
);

/** One thing to do with the photo above it. */
export function IconLabelButton({ icon, label, style, ...touchable }: Props) {
  const { disabled } = touchable;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID="iconLabelButton"
      {...touchable}
      style={[tileStyle(useTessel()), style]}
    >
      {icon && (
        <Icon
          icon={icon}
          width={32}
          height={32}
          color={disabled ? 'icon/neutral/primary' : 'icon/active/tertiary'}
        />
      )}
      <Text
        typography="caption/s"
        color={disabled ? 'text/neutral/primary' : 'text/active/tertiary'}
        style={styles.label}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ label: { textAlign: 'center' } });
