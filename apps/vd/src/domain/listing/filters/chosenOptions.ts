import { ListingTypeCodes } from '@vd/base/constants/listingCodes';
import type { FeatureFlags } from '../FeatureFlags';
import { getFreshFilters } from './defaultFilters';
import { type ListingFilter, MainFilterType } from './ListingFilter';

/** The listing status filter. */
export const getStatusCodeFilter = (filters: ListingFilter[]) =>
  filters.find((filter) => filter.type === MainFilterType.Radio);

export const getFilterSelectedValues = ({ options, selections }: ListingFilter) =>
  selections.flatMap((place) => options[place]?.['filter-code'] ?? []);

/** Whether a dependent filter's parent option is chosen; every other filter is always active. */
export const parentFilterActive = (
  filters: ListingFilter[],
  { parent_filter: parent }: ListingFilter,
) =>
  !parent ||
  filters.some(({ options, selections }) =>
    selections.some((place) => options[place]?.code === parent),
  );

/** The filters that depend on one of this filter's options. */
export const filterSubs = (filters: ListingFilter[], { options }: ListingFilter) =>
  filters.filter(({ parent_filter: parent }) => options.some(({ code }) => code === parent));

/** The codes that narrow the list. Sale and rent together are all there is, so they narrow nothing. */
export const narrowingValues = (filters: ListingFilter[], filter: ListingFilter) => {
  if (!parentFilterActive(filters, filter)) return [];
  const values = getFilterSelectedValues(filter);
  const isEveryType = [ListingTypeCodes.Sale, ListingTypeCodes.Rent].every((code) =>
    values.includes(code),
  );
  return isEveryType ? [] : values;
};

/** Every chosen option in force, for counting them. */
export const filterSelection = (filters: ListingFilter[]) =>
  filters.flatMap((filter) => narrowingValues(filters, filter));

/** How many options narrow the list beside its status. */
export const countChosen = (filters: ListingFilter[]) =>
  filterSelection(filters.filter(({ type }) => type !== MainFilterType.Radio)).length;

export const isFilterEqualDefault = (filters: ListingFilter[], flags: FeatureFlags) =>
  filterSelection(filters).join() === filterSelection(getFreshFilters(flags)).join();
