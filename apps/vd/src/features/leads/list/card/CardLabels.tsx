import { useTessel } from '@tessel/theme';
import { Label } from '@vd/kit/label';
import { EntitlementGate, EntitlementProductKey, RvxFeatureKey } from '@vd/state/entitlements';
import { StyleSheet, View } from 'react-native';
import type { LeadLabel } from '../../model';

/** The labels that the agent has put on a lead. */
export function CardLabels({ labels = [] }: { labels?: LeadLabel[] }) {
  const { spacing } = useTessel();
  if (labels.length === 0) return null;
  return (
    <EntitlementGate
      productKey={EntitlementProductKey.LeadManagement}
      featureKey={RvxFeatureKey.Label}
    >
      <View style={[styles.row, { gap: spacing('x1') }]}>
        {labels.map(({ labelId, name, type, backgroundColor }) => (
          <Label key={labelId} text={name} type={type} bg={backgroundColor} />
        ))}
      </View>
    </EntitlementGate>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
