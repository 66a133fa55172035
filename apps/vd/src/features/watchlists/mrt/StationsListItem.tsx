import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { StyleSheet } from 'react-native';
import type { MRTLine } from '../stores/places/MRT_LINES';

interface Props {
  line: MRTLine;
  selectedCount: number;
  onPress: () => void;
}

/** A line in the strip, which leads to its stations in the list. */
export const StationsListItem = ({ line, selectedCount, onPress }: Props) => (
  <Surface.Pressable
    accessibilityRole="button"
    aria-label={line.name}
    onPress={onPress}
    style={[styles.pill, { backgroundColor: line.color }]}
  >
    <Text typography="label/s" color="text/static/primary">
      {line.code}
    </Text>
    {selectedCount > 0 && (
      <Surface backgroundColor="surface" style={styles.count}>
        <Text typography="caption/xs">{selectedCount}</Text>
      </Surface>
    )}
  </Surface.Pressable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 40,
    minWidth: 48,
    borderRadius: 20,
    paddingHorizontal: 12,
  },
  count: { alignItems: 'center', minWidth: 20, borderRadius: 10, paddingHorizontal: 4 },
});
