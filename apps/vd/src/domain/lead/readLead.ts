import type { Lead, LeadLabel } from './Lead';

/** Services write ids as numbers or as texts; the app compares and sends them as texts. */
export const readLabel = (label: LeadLabel): LeadLabel => ({
  ...label,
  labelId: `${label.labelId}`,
});

/**
 * Brings a lead into form, wherever it comes from: the list, its details, the home screen, which
 * calls its id `id`, or the stream of new ones. Nothing for a record that names no lead.
 */
export function readLead(record: unknown): Lead | undefined {
  const { id, leadId = id, labels, ...lead } = Object(record);
  if (typeof leadId !== 'number' && (typeof leadId !== 'string' || !leadId)) return undefined;
  return {
    ...lead,
    leadId: `${leadId}`,
    ...(Array.isArray(labels) && { labels: labels.map(readLabel) }),
  };
}

export const readLeads = (records: unknown) =>
  Array.isArray(records) ? records.flatMap((record) => readLead(record) ?? []) : [];
