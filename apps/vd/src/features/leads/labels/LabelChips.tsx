import { useTessel } from '@tessel/theme';
import type { LeadLabel } from '@vd/domain/lead/Lead';
import { StyleSheet, View } from 'react-native';
import { Label } from '../components/Label';

/** Labels side by side, in as many rows as they take. */
export function LabelChips({ labels }: { labels: LeadLabel[] }) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.row, { gap: spacing('x1') }]}>
      {labels.map(({ labelId, name, type, backgroundColor }) => (
        <Label key={labelId} text={name} type={type} bg={backgroundColor} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
