import { cloneIcon } from '@tessel/icon';
import { type ByState, Surface, type SurfacePressableProps, stateToToken } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ButtonProvider, type ButtonState, useButton } from './ButtonProvider';
import { ButtonSpinner } from './ButtonSpinner';
import { busyProps } from './busyProps';
import { surfaceTokens, useButtonIconColor } from './buttonColors';
import { BORDER_WIDTH, ICON_SIZE } from './constants';

export type RoundButtonProps = Omit<SurfacePressableProps, 'children' | 'style'> &
  Partial<ButtonState> & { style?: ByState<StyleProp<ViewStyle>>; children?: ReactNode };

function IconBasedButton({
  style,
  children,
  testID = 'tessel-button',
  ...pressable
}: Omit<RoundButtonProps, keyof ButtonState>) {
  const button = useButton();
  const { buttonsBorderRadius } = useTessel();
  const fill = useButtonIconColor();
  const isBusy = button.loading && !button.disabled;
  const size = button.small ? 40 : 48;
  const icon = cloneIcon(children, { testID: 'icon', fill, width: ICON_SIZE, height: ICON_SIZE });

  return (
    <Surface.Pressable
      accessibilityRole="button"
      {...surfaceTokens(button, true)}
      borderWidth={BORDER_WIDTH}
      borderRadius={buttonsBorderRadius()}
      {...pressable}
      {...busyProps(isBusy)}
      testID={testID}
      disabled={button.disabled}
      style={(state) => [
        { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
        stateToToken(style, state),
      ]}
    >
      {isBusy ? <ButtonSpinner testID="button-icon-spinner" /> : icon}
    </Surface.Pressable>
  );
}

/** A square button that holds one icon and is otherwise like `Button`. */
export const RoundButton = ({
  type = 'secondary',
  small = false,
  disabled = false,
  loading = false,
  ...button
}: RoundButtonProps) => (
  <ButtonProvider value={{ type, small, disabled, loading }}>
    <IconBasedButton {...button} />
  </ButtonProvider>
);
