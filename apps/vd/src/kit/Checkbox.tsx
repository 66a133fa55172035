import { withStaticProperties } from '@tessel/theme';
import { Icons } from '@vd/base/constants/Icons';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { StyleProp, TextStyle } from 'react-native';

export interface CheckboxProps
  extends Pick<TouchableProps, 'id' | 'onPress' | 'disabled' | 'style'> {
  isChecked?: boolean;
  type?: CheckboxTypeValue;
  iconStyle?: StyleProp<TextStyle>;
  activeIconStyle?: StyleProp<TextStyle>;
}

function CheckboxView({
  id,
  isChecked = false,
  type = CheckboxType.Circle,
  onPress,
  disabled,
  style,
  iconStyle,
  activeIconStyle,
}: CheckboxProps) {
  const { checkbox } = useTheme();
  return (
    <Touchable
      id={id && `${id}-cta`}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      disabled={disabled}
      onPress={onPress}
      style={[checkbox.container, style]}
    >
      <IconDeskora
        id={id}
        name={getIconName(type, isChecked)}
        style={[checkbox.icon, iconStyle, isChecked && (activeIconStyle ?? checkbox.activeIcon)]}
      />
    </Touchable>
  );
}
CheckboxView.displayName = 'Checkbox';

const CheckboxType = { Circle: 'circle', Square: 'square' } as const;
type CheckboxTypeValue = ValueOf<typeof CheckboxType>;

const glyphs = {
  circle: { checked: Icons.OkCircled, unchecked: Icons.RadioUnchecked },
  square: { checked: Icons.SquareChecked, unchecked: Icons.SquareUnchecked },
};

const getIconName = (type: CheckboxTypeValue, isChecked: boolean) =>
  glyphs[type][isChecked ? 'checked' : 'unchecked'];

/** Disabled, it only shows the state of the line that it stands in. */
export const Checkbox = withStaticProperties(CheckboxView, { types: CheckboxType });
