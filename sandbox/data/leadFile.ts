import type { leadRecord } from './leads';

export interface LeadFile {
  fileName: string;
  type: string;
  content: string;
}

type Row = ReturnType<typeof leadRecord>;

const columns: [title: string, read: (lead: Row) => string | null | undefined][] = [
  ['Date', ({ updatedOn }) => updatedOn],
  ['Name', ({ consumerName }) => consumerName],
  ['E-mail', ({ consumerEmail }) => consumerEmail],
  ['Mobile', ({ consumerMobile }) => consumerMobile],
  ['Listing', ({ listingDetails }) => listingDetails?.localizedTitle],
];

/** Quoted, and with nothing at the start that a spreadsheet would run as a formula. */
const cell = (text = '') => `"${text.replace(/"/g, '""').replace(/^(?=[=+@-])/, "'")}"`;

/** Leads as a table. The sandbox makes no workbooks: a spreadsheet takes this as well. */
export const leadFile = (leads: Row[]): LeadFile => ({
  fileName: 'leads.csv',
  type: 'text/csv',
  content: [
    columns.map(([title]) => title),
    ...leads.map((lead) => columns.map(([, read]) => read(lead) ?? '')),
  ]
    .map((row) => row.map(cell).join())
    .join('\n'),
});
