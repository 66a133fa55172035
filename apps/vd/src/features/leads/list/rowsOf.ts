import type { Lead, LeadSection } from '../model';

export interface SectionRow {
  title: string;
  sectionIndex: number;
}

export type LeadRow = SectionRow | Lead;

export const isLead = (row: LeadRow): row is Lead => 'leadId' in row;

/** The sections as one list, each after its title. */
export const rowsOf = (sections: LeadSection[]): LeadRow[] =>
  sections.flatMap(({ title, data }, sectionIndex) => [{ title, sectionIndex }, ...data]);
