import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { Label } from '../components/Label';
import type { LeadLabel } from '../model/Lead';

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
