import { EntitlementGate } from '@vd/domain/entitlements/EntitlementGate';
import { EntitlementProductKey, RvxFeatureKey } from '@vd/domain/entitlements/entitlementKeys';
import type { LeadLabel } from '@vd/domain/lead/Lead';
import { LabelChips } from '../../labels/LabelChips';

/** The labels that the agent has put on a lead. */
export function CardLabels({ labels = [] }: { labels?: LeadLabel[] }) {
  if (labels.length === 0) return null;
  return (
    <EntitlementGate
      productKey={EntitlementProductKey.LeadManagement}
      featureKey={RvxFeatureKey.Label}
    >
      <LabelChips labels={labels} />
    </EntitlementGate>
  );
}
