import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';

interface Props {
  text: string;
  query: string;
}

/** A text in which every occurrence of the query stands out, in whatever letter case. */
export function HighlightedText({ text, query }: Props) {
  const wanted = query.trim().replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  // A capturing group keeps the occurrences: they are every second piece.
  const pieces = wanted ? text.split(new RegExp(`(${wanted})`, 'gi')) : [text];
  return (
    <Text typography="body/s" numberOfLines={1} style={shrinking}>
      {pieces.map((piece, index) =>
        index % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other identity
          <Text key={index} typography="body/s" color="fill/error/primary">
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}
