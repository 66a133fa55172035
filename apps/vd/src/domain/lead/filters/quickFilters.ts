import { FilterCategory, type LeadFilters, LeadStatusFilter } from './leadFilters';

const codesOf = (values: readonly string[] = []) =>
  values.flatMap((value) => value.split(',').map((code) => code.trim()));

/** Whether a quick filter is on. Read and unread leads together are no filter for unread ones. */
export const setQuickFilterState = ({
  key,
  value,
  filters,
}: {
  key: FilterCategory;
  value: string;
  filters: Partial<LeadFilters>;
}) => {
  const codes = codesOf(filters[key]);
  const isUnread = key === FilterCategory.Status && value === LeadStatusFilter.Unread;
  return codes.includes(value) && !(isUnread && codes.includes('READ'));
};

const countOf = (values: readonly string[]) =>
  values.some((value) => value.includes('READ') && value.includes('NEW')) ? 0 : values.length;

/** How many values are chosen. All leads, read or not, are no restriction. */
export const totalFilterCount = (filters: Partial<LeadFilters>) =>
  Object.values(filters).reduce((total, values) => total + countOf(values), 0);

export const filtersEmpty = (filters: Partial<LeadFilters>) =>
  Object.values(filters).every((values) => values.length === 0);
