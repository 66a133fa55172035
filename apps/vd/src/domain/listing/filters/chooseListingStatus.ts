import { type ListingFilter, MainFilterType } from './ListingFilter';

/** Points the status filter at a status. One that it does not offer, as a link may name, leaves it open. */
export const chooseListingStatus = (filters: ListingFilter[], statusCode: string) =>
  filters.map((filter) => {
    if (filter.type !== MainFilterType.Radio) return filter;
    const place = filter.options.findIndex((option) => option['filter-code'] === statusCode);
    return { ...filter, selections: place === -1 ? [] : [place] };
  });
