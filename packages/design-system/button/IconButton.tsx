import { cloneIcon } from '@tessel/icon';
import { Spinner } from '@tessel/spinner';
import { Surface, type SurfacePressableProps } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ButtonState } from './ButtonProvider';
import { ICON_SIZE } from './constants';

/** `type` changes nothing: a bare icon looks the same everywhere. */
export type IconButtonProps = Omit<SurfacePressableProps, 'children' | 'style'> &
  Partial<ButtonState> & { style?: StyleProp<ViewStyle>; children?: ReactNode };

export function IconButton({
  type: _,
  small = false,
  disabled = false,
  loading = false,
  style,
  children,
  ...pressable
}: IconButtonProps) {
  const size = small ? 32 : 40;
  const icon = cloneIcon(children, {
    testID: 'icon',
    fill: useTessel().color(disabled ? 'icon/inactive/primary' : 'icon/active/primary'),
    width: ICON_SIZE,
    height: ICON_SIZE,
  });

  return (
    <Surface.Pressable
      accessibilityRole="button"
      hitSlop={small ? 6 : 4}
      {...pressable}
      disabled={disabled}
      style={[{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }, style]}
    >
      {loading && !disabled ? <Spinner size="small" testID="button-icon-spinner" /> : icon}
    </Surface.Pressable>
  );
}
