/*
 * Draws one row of the place search, with the query highlighted in the name on the left and the
 * kind in a badge on the right. A press anywhere on the row hands the whole item back, so the
 * caller needs no lookup.
 */
import { Badge } from '@tessel/badge';
import { HighlightedText } from '@tessel/text/HighlightedText';
import { useTessel } from '@tessel/theme';
import { Pressable, StyleSheet } from 'react-native';
import type { LocationSuggestion } from '../data/SearchLocationsUseCase';

interface Props {
  item: LocationSuggestion;
  query: string;
  onPress: (item: LocationSuggestion) => void;
}

/** A place that the search has found, and its kind. */
export function LocationResult({ item, query, onPress }: Props) {
  const { spacing } = useTessel();
  // The badge falls back to objectType also when displayType is an empty string, which ?? would
  // let through.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(item)}
      style={[
        styles.row,
        { gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') },
      ]}
    >
      <HighlightedText text={item.displayText} query={query} />
      <Badge type="secondary">
        <Badge.Text>{item.displayType || item.objectType}</Badge.Text>
      </Badge>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
