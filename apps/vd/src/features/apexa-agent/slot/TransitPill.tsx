import type { PlacementSlot } from '@vd/domain/placements/PlacementSlot';
import { Text } from '@vd/kit/text/Text';
import { StyleSheet, View } from 'react-native';

/** The lines that stop at a station, joined as on its sign. */
export const TransitPill = ({ transitColors = [] }: Pick<PlacementSlot, 'transitColors'>) => (
  <View style={styles.pill}>
    {transitColors.map(({ code, color }) => (
      <View key={code} style={[styles.segment, { backgroundColor: color }]}>
        <Text type={Text.types.CaptionTinyBold} style={styles.code}>
          {code}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignSelf: 'flex-start', borderRadius: 10, overflow: 'hidden' },
  segment: { paddingHorizontal: 8, paddingVertical: 3 },
  code: { color: '#fff' },
});
