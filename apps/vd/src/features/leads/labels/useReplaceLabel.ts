import type { LeadLabel } from '@vd/domain/lead/Lead';
import { useStore } from '@vd/domain/useStore';

/** Shows a label as it is now, or not any more, wherever a lead carries it. */
export function useReplaceLabel() {
  const { leads, leadsDetailService: details } = useStore();

  return (labelId: string, label?: LeadLabel) => {
    if (label) leads.updateLabelInAllLeads(label);
    else leads.removeLabelFromAllLeads(labelId);
    const { labels = [] } = details.data ?? {};
    details.updateLabels(labels.flatMap((one) => (one.labelId === labelId ? (label ?? []) : one)));
  };
}
