import { BadgeSmall } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline, ChevronUpSmallOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { StyleSheet, View } from 'react-native';
import type { MRTLine } from '../stores/places/MRT_LINES';

interface Props {
  line: MRTLine;
  selectedCount: number;
  isExpanded: boolean;
  onPress: () => void;
}

/** A line, which unfolds into its stations. */
export const LineRow = ({ line, selectedCount, isExpanded, onPress }: Props) => (
  <Surface.Pressable
    accessibilityRole="button"
    aria-expanded={isExpanded}
    backgroundColor="surface"
    borderColor="border/active/secondary"
    borderBottomWidth={1}
    onPress={onPress}
    style={styles.row}
  >
    <View style={[styles.code, { backgroundColor: line.color }]}>
      <Text typography="label/xs" color="text/static/primary">
        {line.code}
      </Text>
    </View>
    <Text typography="body/s" style={styles.name}>
      {line.name}
    </Text>
    {selectedCount > 0 && (
      <BadgeSmall type="secondary">
        <BadgeSmall.Text>{String(selectedCount)}</BadgeSmall.Text>
      </BadgeSmall>
    )}
    <Icon icon={isExpanded ? ChevronUpSmallOutline : ChevronDownSmallOutline} />
  </Surface.Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  code: { borderRadius: 16, paddingHorizontal: 12, paddingVertical: 4 },
  name: { flex: 1 },
});
