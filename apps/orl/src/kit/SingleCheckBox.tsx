/*
 * Draws a check box with an optional title. The state belongs to the caller, and the colour of the
 * box follows from `disabled`, `checked` and a feature flag, in that order.
 */
import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import type { TouchableProps } from '@orl/kit/Touchable';
import { Touchable } from '@orl/kit/Touchable';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/**
 * `onPress` is left out because `onChangeValue` takes its place. Other touchable props are spread
 * after the defaults, so a caller can replace the role or the label.
 */
interface Props extends Omit<TouchableProps, 'style' | 'children' | 'onPress'> {
  /**
   * Also the accessible label; without a title the caller should pass an `aria-label`.
   */
  title?: string;
  checked: boolean;
  /**
   * The new value is not passed on: the caller flips its own.
   */
  onChangeValue: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export function SingleCheckBox({
  title,
  checked,
  disabled,
  onChangeValue,
  style,
  titleStyle,
  ...touchable
}: Props) {
  const { featureFlag } = useFeatureToggle();
  // While the flags are undefined, the tick has the colour of the flag being off.
  const tick = featureFlag?.newListingCreation ? Colors.primaryBrandingColor : Colors.visibility2nd;
  // Counts only while the box is enabled; a disabled one is light grey, checked or not.
  const enabledColor = checked ? tick : Colors.badgeGray;
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={title}
      disabled={disabled}
      onPress={onChangeValue}
      {...touchable}
      style={[styles.row, style]}
    >
      <Icon
        iconName={checked ? 'checkbox_marked' : 'checkbox_blank_outline'}
        style={[styles.box, { color: disabled ? Colors.secondaryLightGray : enabledColor }]}
      />
      {!!title && (
        <Text style={[titleStyle, styles.title, disabled && styles.disabled]}>{title}</Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { fontSize: 24 },
  title: { ...Fonts.weight300_14, color: Colors.text, marginLeft: 8, flexShrink: 1 },
  disabled: { color: Colors.black38 },
});
