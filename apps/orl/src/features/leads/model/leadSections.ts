import type { Lead } from '@orl/domain/lead/Lead';
import dayjs from 'dayjs';

export interface LeadSection {
  title: string;
  /** The newest first. */
  data: Lead[];
}

/** The sections in their order, each with the age in days at which the next one begins. */
const ages = [
  { title: 'Today', end: 1 },
  { title: 'Yesterday', end: 2 },
  { title: 'This Week', end: 8 },
  { title: 'Older', end: Number.POSITIVE_INFINITY },
];

// Without a date, the library would take the current one.
const dateOf = ({ updatedDate }: Lead) => dayjs(updatedDate ?? null);

function titleOf(lead: Lead) {
  const age = dayjs().startOf('day').diff(dateOf(lead).startOf('day'), 'day');
  if (age < 0) return 'This Week'; // the service's clock is ahead of the phone's
  return ages.find(({ end }) => age < end)?.title;
}

/** All sections, also those without leads. A lead without a readable date has no place. */
export const groupDataBySections = (leads: Lead[]): LeadSection[] =>
  ages.map(({ title }) => ({ title, data: leads.filter((lead) => titleOf(lead) === title) }));

const newestFirst = (leads: Lead[]) =>
  leads
    .map((lead) => ({ lead, time: dateOf(lead).valueOf() }))
    .sort((a, b) => b.time - a.time)
    .map(({ lead }) => lead);

/** Adds a page of leads; those that are held already stay as they are. */
export function mergeDataWithSections(sections: LeadSection[] = [], leads: Lead[] = []) {
  const heldIds = new Set(sections.flatMap(({ data }) => data.map(({ id }) => id)));
  const added = groupDataBySections(leads.filter(({ id }) => !heldIds.has(id)));
  const merged = new Map<string, Lead[]>();
  for (const { title, data } of [...sections, ...added]) {
    merged.set(title, [...(merged.get(title) ?? []), ...data]);
  }
  return [...merged]
    .filter(([, data]) => data.length > 0)
    .map(([title, data]): LeadSection => ({ title, data: newestFirst(data) }));
}

/** Marks a lead read. */
export const updateDataInSections = (sections: LeadSection[], leadId: string) =>
  sections.map(({ title, data }) => ({
    title,
    data: data.map((lead) => (lead.id === leadId ? { ...lead, isRead: true } : lead)),
  }));
