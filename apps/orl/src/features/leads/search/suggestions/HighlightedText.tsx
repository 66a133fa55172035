import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Text } from '@orl/kit/Text';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { createRegexPattern, withoutBlanks, wordsPattern } from './patterns';

interface Props {
  text: string;
  /** Its one group is what stands out. */
  pattern?: RegExp;
  style?: StyleProp<TextStyle>;
}

export const HighlightedText = ({ text, pattern, style }: Props) => (
  <Text style={style}>
    {/* Cut at a group, every second piece is one that it has found. */}
    {pattern && !pattern.source.includes('()')
      ? text.split(pattern).map((piece, index) =>
          index % 2 ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces have nothing but their place
            <Text key={index} style={styles.found}>
              {piece}
            </Text>
          ) : (
            piece
          ),
        )
      : text}
  </Text>
);

export const HighlightedPhoneNumber = ({ value, phone }: { value: string; phone: string }) => (
  <HighlightedText
    text={phone}
    pattern={createRegexPattern(withoutBlanks(value))}
    style={styles.phone}
  />
);

interface HighlightedProps {
  value: string;
  text: string;
  style?: StyleProp<TextStyle>;
}

/** Lets the beginnings of words stand out that were typed. */
export const Highlighted = ({ value, text, style }: HighlightedProps) => (
  <HighlightedText text={text} pattern={wordsPattern(value)} style={style} />
);

const styles = StyleSheet.create({
  found: { color: Colors.primaryBrandingColor },
  phone: { ...Fonts.weight300_12, color: Tones.ink2 },
});
