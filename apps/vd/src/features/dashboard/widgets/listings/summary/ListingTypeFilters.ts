import type { ValueOf } from '@vd/base/constants/ValueOf';

/** The groups of listings that the summary can show, by the keys of their names. */
export const ListingTypeFilters = {
  ActiveListings: 'my_listings_summary.filter.active_listings',
  SuspendedListings: 'my_listings_summary.filter.suspended_listings',
  PastListings: 'my_listings_summary.filter.past_listings',
  Draft: 'my_listings_summary.filter.draft',
} as const;
export type ListingTypeFilters = ValueOf<typeof ListingTypeFilters>;

/** Of the groups whose listings themselves are shown. */
export const statusCodes: Partial<Record<ListingTypeFilters, string>> = {
  [ListingTypeFilters.SuspendedListings]: 'SUSP',
  [ListingTypeFilters.PastListings]: 'EXP,COMP,DEL',
  [ListingTypeFilters.Draft]: 'DRAFT',
};
