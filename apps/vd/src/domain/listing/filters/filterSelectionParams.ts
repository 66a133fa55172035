import dayjs from 'dayjs';
import { narrowingValues, parentFilterActive } from './chosenOptions';
import type { ListingFilter } from './ListingFilter';

const daysAgo = (days: string) => dayjs().subtract(Number(days), 'day').format('YYYY-MM-DD');

/** The query of the listing request: the chosen codes of each filter, with commas between. */
export const filterSelectionParams = (filters: ListingFilter[]) => {
  const active = filters.filter((filter) => parentFilterActive(filters, filter));
  const params: Record<string, string> = {};
  for (const name of new Set(active.map((filter) => filter['filter-param']))) {
    const sharing = active.filter((filter) => filter['filter-param'] === name);
    const chosen = sharing.map((filter) => narrowingValues(filters, filter));
    if (chosen.every((values) => values.length === 0)) continue;
    // Homes of one kind beside any commercial property: the open filter must name all its kinds.
    const values = sharing.flatMap(({ options }, index) =>
      chosen[index]?.length ? chosen[index] : options.map((option) => option['filter-code']),
    );
    params[name] = (name === 'maxstartdate' ? values.map(daysAgo) : values).join();
  }
  return params;
};
