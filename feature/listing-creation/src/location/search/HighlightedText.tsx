import { Text, type TextProps } from '@tessel/text';
import type { StyleProp, TextStyle } from 'react-native';
import { highlightSearchTerm } from './highlightSearchTerm';

interface Props extends Pick<TextProps, 'typography' | 'style' | 'color'> {
  text: string;
  searchTerm: string;
  highlightStyle: StyleProp<TextStyle>;
  regularTextStyle?: StyleProp<TextStyle>;
}

/** A text in which what was searched for stands out. */
export const HighlightedText = ({
  text,
  searchTerm,
  highlightStyle,
  regularTextStyle,
  typography = 'label/m',
  color,
  style,
}: Props) => (
  <Text typography={typography} color={color} style={style}>
    {highlightSearchTerm(text, searchTerm).map((piece, index) => (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is known by its place only
        key={index}
        typography={typography}
        color={color}
        style={piece.highlighted ? highlightStyle : regularTextStyle}
      >
        {piece.text}
      </Text>
    ))}
  </Text>
);
