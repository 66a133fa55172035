import { Text, type TextProps } from '@tessel/text';
import { findAll } from '@vd/kit/findAll';

export interface MarkedLook extends Pick<TextProps, 'numberOfLines'> {
  baseStyle?: TextProps['typography'];
  baseColor?: TextProps['color'];
  highlightedStyle?: TextProps['typography'];
  highlightedColor?: TextProps['color'];
}

interface MarkedTextProps extends MarkedLook {
  stretches: readonly { text: string; isMarked: boolean }[];
}

/** A text of stretches, some of which have a look of their own. */
export const MarkedText = ({
  stretches,
  baseStyle,
  baseColor,
  highlightedStyle,
  highlightedColor,
  numberOfLines,
}: MarkedTextProps) => (
  <Text typography={baseStyle} color={baseColor} numberOfLines={numberOfLines}>
    {stretches.map(({ text, isMarked }, index) =>
      isMarked ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: stretches have no other identity
        <Text key={index} typography={highlightedStyle} color={highlightedColor}>
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </Text>
);

/** Cuts a text where one of the words, taken as they are typed, occurs in it. */
export const markWords = (text: string, searchWords: readonly string[], prefix = false) =>
  findAll({ textToHighlight: text, searchWords, autoEscape: true, prefix }).map(
    ({ start, end, highlight }) => ({ text: text.slice(start, end), isMarked: highlight }),
  );
