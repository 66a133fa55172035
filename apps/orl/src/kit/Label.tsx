/*
 * Draws a field's name on one line, with an asterisk after it where one is asked for. The type
 * picks the base style, the disabled colour goes over it, and the caller's text style comes last
 * and wins.
 */
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Text } from '@orl/kit/Text';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface Props {
  text: string;
  /**
   * Without a type the plain style is used.
   */
  type?: 'subtitle' | 'filter' | 'light';
  mandatory?: boolean;
  /**
   * The asterisk needs this and `mandatory`; as this is on by default, `mandatory` alone is enough
   * to show it.
   */
  showAsterisk?: boolean;
  /**
   * Greys the name, except for the type `filter`, which keeps its colour.
   */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The name of a field; one that has to be filled in is marked. */
export const Label = ({
  text,
  type,
  mandatory = false,
  showAsterisk = true,
  disabled = false,
  style,
  textStyle,
}: Props) => (
  <View style={[styles.row, style]}>
    <Text
      numberOfLines={1}
      style={[
        type ? styles[type] : styles.plain,
        styles.line,
        disabled && type !== 'filter' && styles.disabled,
        textStyle,
      ]}
    >
      {text}
      <Text style={[styles.marker, styles.line]}>{mandatory && showAsterisk ? '*' : ''}</Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  plain: { ...Fonts.weight500_16, color: Colors.label },
  subtitle: { ...Fonts.weight700_18, color: Colors.text },
  filter: { ...Fonts.weight700_14, color: Colors.black87 },
  light: { ...Fonts.weight300_16, color: Colors.white },
  line: { lineHeight: 24 },
  disabled: { color: Colors.black38 },
  marker: { ...Fonts.weight500_16, color: Colors.error },
});
