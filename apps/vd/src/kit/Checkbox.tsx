import { CheckboxMark, RadioMark } from '@tessel/selection/marks';
import { withStaticProperties } from '@tessel/theme';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface CheckboxProps
  extends Pick<TouchableProps, 'id' | 'onPress' | 'disabled' | 'style'> {
  isChecked?: boolean;
  type?: CheckboxTypeValue;
  iconStyle?: StyleProp<ViewStyle>;
  activeIconStyle?: StyleProp<ViewStyle>;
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
  const Mark = marks[type];
  const mark = (
    <Mark
      {...injectViewId(id)}
      checked={isChecked}
      style={[checkbox.icon, iconStyle, isChecked && (activeIconStyle ?? checkbox.activeIcon)]}
    />
  );
  const ctaId = id && `${id}-cta`;
  if (disabled) {
    // The line around it can be pressed, and says its state.
    return (
      <View {...injectViewId(ctaId)} aria-hidden style={[checkbox.container, style]}>
        {mark}
      </View>
    );
  }
  return (
    <Touchable
      id={ctaId}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      hitSlop={10}
      onPress={onPress}
      style={[checkbox.container, style]}
    >
      {mark}
    </Touchable>
  );
}
CheckboxView.displayName = 'Checkbox';

const CheckboxType = { Circle: 'circle', Square: 'square' } as const;
type CheckboxTypeValue = ValueOf<typeof CheckboxType>;

/** Round is what stands for one of several, square what can be ticked beside others. */
const marks = { circle: RadioMark, square: CheckboxMark };

/** Disabled, it only shows the state of the line that it stands in. */
export const Checkbox = withStaticProperties(CheckboxView, { types: CheckboxType });
