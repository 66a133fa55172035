/*
 * Draws one radio button with its title, the whole row being pressable. It knows nothing of the
 * other choices: whoever renders the group sets `checked` on one and clears it on the rest.
 */
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

interface Props {
  checked: boolean;
  title: string;
  /**
   * Called on every press, also when the choice is already checked, and without an argument.
   */
  onChangeValue: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes before the kit's title style, so it can add properties but not replace the font, colour
   * or margin set there.
   */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Likewise cannot change the glyph's size or colour.
   */
  iconStyle?: StyleProp<TextStyle>;
}

/** One of several choices that exclude each other. */
export const RadioBox = ({
  checked,
  title,
  onChangeValue,
  style,
  titleStyle,
  iconStyle,
}: Props) => (
  <Touchable
    role="radio"
    aria-checked={checked}
    aria-label={title}
    onPress={() => onChangeValue()}
    style={[styles.row, style]}
  >
    <Icon
      iconName={checked ? 'radiobox_marked' : 'radiobox_blank'}
      style={[iconStyle, styles.icon, checked && styles.checked]}
    />
    <Text style={[titleStyle, styles.title]}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 8 },
  icon: { fontSize: 20, color: Colors.borderColor },
  checked: { color: Colors.primaryBrandingColor },
  title: {
    ...Fonts.weight300_16,
    flex: 1,
    marginLeft: 12,
    color: Colors.text,
    alignSelf: 'center',
  },
});
