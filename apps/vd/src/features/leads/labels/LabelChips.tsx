import { useTessel } from '@tessel/theme';
import { Label } from '@vd/kit/label';
import { StyleSheet, View } from 'react-native';
import type { LeadLabel } from '../model';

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
