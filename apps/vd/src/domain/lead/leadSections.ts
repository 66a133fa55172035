import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import dayjs from 'dayjs';
import type { Lead, LeadLabel } from './Lead';

export interface LeadSection {
  /** Already translated. */
  title: string;
  data: Lead[];
}

/** The sections in their order, each with the oldest day that belongs to it. */
const ages = [
  { id: 'lead.section.today', daysAgo: 0 },
  { id: 'lead.section.yesterday', daysAgo: 1 },
  { id: 'lead.section.this.week', daysAgo: 7 },
  { id: 'lead.section.older', daysAgo: Number.POSITIVE_INFINITY },
];

/** A lead without a readable date counts as the oldest. */
export const timeOf = ({ updatedOn }: Lead) => (updatedOn ? dayjs(updatedOn).valueOf() || 0 : 0);

/** Names the section of a lead, as of today. */
const sectionNames = (translate: FormatMessage) => {
  const today = dayjs().startOf('day');
  const starts = ages.map(({ id, daysAgo }) => ({
    title: translate({ id }),
    start: Number.isFinite(daysAgo) ? today.subtract(daysAgo, 'day').valueOf() : 0,
  }));
  const titles = starts.map(({ title }) => title);
  const titleOf = (lead: Lead) => {
    const time = timeOf(lead);
    return starts.find(({ start }) => time >= start)?.title ?? titles.at(-1);
  };
  return { titles, titleOf };
};

/** Puts a lead in its place among others, the newest first, without reading all of their dates. */
const insert = (leads: Lead[], lead: Lead) => {
  const time = timeOf(lead);
  let [start, end] = [0, leads.length];
  while (start < end) {
    const middle = Math.floor((start + end) / 2);
    const other = leads[middle];
    if (other && timeOf(other) >= time) start = middle + 1;
    else end = middle;
  }
  leads.splice(start, 0, lead);
};

/**
 * Adds a page of leads, or one that has just come in. A lead already shown keeps the state that it
 * has in the list; sections that get none stay the same objects.
 */
export const mergeDataWithSections = (
  sections: LeadSection[] = [],
  newLeads: Lead[] = [],
  translate: FormatMessage,
) => {
  const { titles, titleOf } = sectionNames(translate);
  const shown = sections.flatMap((section) => section.data);
  const shownIds = new Set(shown.map((lead) => lead.leadId));
  const added = newLeads.filter((lead) => !shownIds.has(lead.leadId));
  // After midnight the oldest leads of a section belong to the next one.
  const isOfToday = sections.every(({ title, data }) =>
    data.slice(-1).every((oldest) => titleOf(oldest) === title),
  );
  const kept = new Map(isOfToday ? sections.map((section) => [section.title, section]) : []);
  const changed = new Map<string | undefined, Lead[]>();
  for (const lead of isOfToday ? added : [...shown, ...added]) {
    const title = titleOf(lead);
    const leads = changed.get(title) ?? [...(kept.get(title ?? '')?.data ?? [])];
    insert(leads, lead);
    changed.set(title, leads);
  }
  return titles.flatMap((title) => {
    const data = changed.get(title);
    return data ? { title, data } : (kept.get(title) ?? []);
  });
};

/** Copies what has to change; the other sections and leads stay the same objects. */
const changeLeads = (
  sections: LeadSection[],
  isMeant: (lead: Lead) => boolean,
  change: (lead: Lead) => Lead | [],
) =>
  sections.flatMap((section) => {
    if (!section.data.some(isMeant)) return section;
    const data = section.data.flatMap((lead) => (isMeant(lead) ? change(lead) : lead));
    return data.length > 0 ? { ...section, data } : [];
  });

const has = (leadId: string) => (lead: Lead) => lead.leadId === leadId;

/** Copies the sections with the changed lead; nothing when the list does not show it. */
export const findAndUpdateLeadItem = (
  leadId: string,
  sections: LeadSection[],
  isContacted: boolean,
  isRead: boolean,
  labels?: LeadLabel[],
) => {
  if (!sections.some((section) => section.data.some(has(leadId)))) return undefined;
  return changeLeads(sections, has(leadId), (lead) => ({
    ...lead,
    isRead: isRead || lead.isRead,
    isContacted: isContacted || lead.isContacted,
    labels: labels ?? lead.labels,
  }));
};

export const removeLead = (sections: LeadSection[], leadId: string) =>
  changeLeads(sections, has(leadId), () => []);

/** Puts other labels, or none, in the place of one, wherever a lead carries it. */
export const replaceLabel = (
  sections: LeadSection[],
  labelId: string,
  replacement: LeadLabel[] = [],
) => {
  const isIt = (label: LeadLabel) => label.labelId === labelId;
  return changeLeads(
    sections,
    ({ labels }) => labels?.some(isIt) ?? false,
    (lead) => ({
      ...lead,
      labels: lead.labels?.flatMap((label) => (isIt(label) ? replacement : label)),
    }),
  );
};

/** Gives every lead its place in the list, and drops empty entries. */
export const IndexingData = (sections: { title: string; data: (Lead | null | undefined)[] }[]) =>
  sections.map((section, sectionIndex) => ({
    ...section,
    data: section.data
      .filter((lead) => lead !== null && lead !== undefined)
      .map((lead, index) => ({ ...lead, index, sectionIndex })),
  }));
