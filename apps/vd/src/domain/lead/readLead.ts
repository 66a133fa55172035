import type { Lead, LeadLabel } from './Lead';

/** Services write ids as numbers or as texts; the app compares and sends them as texts. */
export const readLabel = (label: LeadLabel): LeadLabel => ({
  ...label,
  labelId: `${label.labelId}`,
});

/** What an enquirer told and the agent reads as it comes. The rest are amounts, days, yes and no. */
const texts = [
  'leaseTerm',
  'occupation',
  'typeOfPass',
  'furnishingPreference',
  'purchaseBy',
  'reason',
  'tenantType',
  'messageFromEnquirer',
  'address',
  'propertyType',
  'propertySize',
  'propertyAge',
];

const readPreferences = (told: object) =>
  Object.fromEntries(
    Object.entries(told).map(([name, answer]) => [
      name,
      texts.includes(name) && typeof answer === 'number' ? `${answer}` : answer,
    ]),
  );

/**
 * Brings a lead into form, wherever it comes from: the list, its details, the home screen, which
 * calls its id `id`, or the stream of new ones. Nothing for a record that names no lead.
 */
export function readLead(record: unknown): Lead | undefined {
  const { id, leadId = id, labels, consumerSharedPreferences: told, ...lead } = Object(record);
  if (typeof leadId !== 'number' && (typeof leadId !== 'string' || !leadId)) return undefined;
  return {
    ...lead,
    leadId: `${leadId}`,
    ...(Array.isArray(labels) && { labels: labels.map(readLabel) }),
    ...(told && { consumerSharedPreferences: readPreferences(told) }),
  };
}

export const readLeads = (records: unknown) =>
  Array.isArray(records) ? records.flatMap((record) => readLead(record) ?? []) : [];
