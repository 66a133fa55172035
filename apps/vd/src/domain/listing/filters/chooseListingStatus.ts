import { type ListingFilter, MainFilterType } from './ListingFilter';

/** Points the status filter at a status; filters that do not offer it stay as they are. */
export const chooseListingStatus = (filters: ListingFilter[], statusCode: string) =>
  filters.map((filter) => {
    const place = filter.options.findIndex((option) => option['filter-code'] === statusCode);
    return filter.type === MainFilterType.Radio && place !== -1
      ? { ...filter, selections: [place] }
      : filter;
  });
