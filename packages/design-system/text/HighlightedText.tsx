import { shrinking } from './shrinking';
import { Text, type TextProps } from './Text';

interface Props {
  text: string;
  query: string;
  typography?: TextProps['typography'];
}

/** A text in which every occurrence of the query stands out, in whatever letter case. */
export function HighlightedText({ text, query, typography = 'body/s' }: Props) {
  const wanted = query.trim().replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  // A capturing group keeps the occurrences: they are every second piece.
  const pieces = wanted ? text.split(new RegExp(`(${wanted})`, 'gi')) : [text];
  return (
    <Text typography={typography} numberOfLines={1} style={shrinking}>
      {pieces.map((piece, index) =>
        index % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other identity
          <Text key={index} typography={typography} color="fill/error/primary">
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}
