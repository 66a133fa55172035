import { withStaticProperties } from '@tessel/theme';
import { IconDeskora } from '@vd/kit/icon-font';
import { Touchable, type TouchableProps } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import type { StyleProp, TextStyle } from 'react-native';
import { CheckboxType, type CheckboxTypeValue, getIconName } from './getIconName';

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

/** Disabled, it only shows the state of the line that it stands in. */
export const Checkbox = withStaticProperties(CheckboxView, { types: CheckboxType });
