import { EntitlementGate, EntitlementProductKey, RvxFeatureKey } from '@vd/state/entitlements';
import { LabelChips } from '../../labels/LabelChips';
import type { LeadLabel } from '../../model';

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
