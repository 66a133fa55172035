import { withStaticProperties } from '@tessel/theme';
import type { IconName } from '@vd/base/constants/Icons';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Loader } from '@vd/kit/Loader';
import { Text } from '@vd/kit/text/Text';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { memo } from 'react';
import { Platform, type StyleProp, type TextStyle, View } from 'react-native';

interface ButtonIcon {
  name: IconName;
  style?: StyleProp<TextStyle>;
}

const ButtonType = {
  Bordered: 'bordered',
  BorderedBasic: 'borderedBasic',
  Primary: 'primary',
  Fab: 'fab',
  Round: 'round',
  Textonly: 'textonly',
  Tertiary: 'tertiary',
} as const;

const ButtonSize = { Small: 'small', Large: 'large' } as const;

export interface ButtonProps
  extends Pick<
    TouchableProps,
    'id' | 'style' | 'disabled' | 'onPress' | 'withThrottle' | 'accessibilityLabel'
  > {
  type?: ValueOf<typeof ButtonType>;
  size?: ValueOf<typeof ButtonSize>;
  title?: { name: string; style?: StyleProp<TextStyle> };
  icon?: ButtonIcon;
  iconRight?: ButtonIcon;
  /** Keeps a disabled button looking like a main one. */
  isPrimary?: boolean;
  isLoading?: boolean;
}

function ButtonView({
  type = ButtonType.Primary,
  size = ButtonSize.Small,
  title = { name: '' },
  icon,
  iconRight,
  style,
  disabled = false,
  isPrimary,
  isLoading = false,
  ...touchable
}: ButtonProps) {
  const { buttonStyle } = useTheme();
  const look = buttonStyle[disabled ? (isPrimary ? 'primaryDisabled' : 'disabled') : type];
  const { container, loadingContainer, largeTitle } = buttonStyle.common;

  return (
    <Touchable
      {...touchable}
      shouldCutRipple
      disabled={disabled || isLoading}
      aria-busy={isLoading}
      style={[container, look.container, look[size], buttonStyle[type].root, style]}
    >
      {icon && (
        <IconDeskora
          name={icon.name}
          style={[look.icon, !!title.name && look.iconLeft, icon.style]}
        />
      )}
      <Text
        style={[look.title, size === ButtonSize.Large && largeTitle, title.style]}
        id={Platform.select({ android: 'button-name' })}
      >
        {title.name}
      </Text>
      {iconRight && <IconDeskora name={iconRight.name} style={[look.icon, iconRight.style]} />}
      {isLoading && (
        <View style={!!title.name && loadingContainer}>
          <Loader color={look.title.color} />
        </View>
      )}
    </Touchable>
  );
}

export const Button = withStaticProperties(memo(ButtonView), {
  types: ButtonType,
  sizes: ButtonSize,
});
Button.displayName = 'Button';
