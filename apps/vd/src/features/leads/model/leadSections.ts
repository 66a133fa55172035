import type { FormatMessage } from '@vd/shell/utilities/text';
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
const timeOf = ({ updatedOn }: Lead) => (updatedOn ? dayjs(updatedOn).valueOf() || 0 : 0);

const groupByAge = (leads: Lead[], translate: FormatMessage): LeadSection[] => {
  const today = dayjs().startOf('day');
  const dated = leads.map((lead) => ({ lead, time: timeOf(lead) })).sort((a, b) => b.time - a.time);
  let end = Number.POSITIVE_INFINITY;
  return ages.flatMap(({ id, daysAgo }) => {
    const start = Number.isFinite(daysAgo) ? today.subtract(daysAgo, 'day').valueOf() : 0;
    const section = dated.filter(({ time }) => time >= start && time < end);
    end = start;
    return section.length > 0
      ? [{ title: translate({ id }), data: section.map(({ lead }) => lead) }]
      : [];
  });
};

/** Adds a page of leads. A lead already shown keeps the state that it has in the list. */
export const mergeDataWithSections = (
  sections: LeadSection[] = [],
  newLeads: Lead[] = [],
  translate: FormatMessage,
) => {
  const shown = sections.flatMap((section) => section.data);
  const shownIds = new Set(shown.map((lead) => lead.leadId));
  const added = newLeads.filter((lead) => !shownIds.has(lead.leadId));
  return groupByAge([...shown, ...added], translate);
};

/** Copies the sections with the changed lead; nothing when the list does not show it. */
export const findAndUpdateLeadItem = (
  leadId: string,
  sections: LeadSection[],
  isContacted: boolean,
  isRead: boolean,
  labels?: LeadLabel[],
) => {
  const isTheLead = (lead: Lead) => lead.leadId === leadId;
  if (!sections.some((section) => section.data.some(isTheLead))) return undefined;
  const update = (lead: Lead): Lead => ({
    ...lead,
    isRead: isRead || lead.isRead,
    isContacted: isContacted || lead.isContacted,
    labels: labels ?? lead.labels,
  });
  return sections.map((section) =>
    section.data.some(isTheLead)
      ? { ...section, data: section.data.map((lead) => (isTheLead(lead) ? update(lead) : lead)) }
      : section,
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
