import { useFeatureToggle } from '@orl/shell/providers/FeatureToggleContext';
import { Colors, Fonts } from '@orl/shell/theme';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '../icon';
import { Text } from '../text';
import { Touchable } from '../touchable';

interface Props {
  title?: string;
  checked: boolean;
  disabled?: boolean;
  onChangeValue: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export function SingleCheckBox({
  title,
  checked,
  disabled = false,
  onChangeValue,
  style,
  titleStyle,
}: Props) {
  const { featureFlag } = useFeatureToggle();
  const tick = featureFlag?.newListingCreation ? Colors.primaryBrandingColor : Colors.visibility2nd;
  const enabledColor = checked ? tick : Colors.badgeGray;
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={title}
      disabled={disabled}
      onPress={onChangeValue}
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
