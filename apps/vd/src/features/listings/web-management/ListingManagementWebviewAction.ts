import type { ValueOf } from '@vd/shell/constants/ValueOf';

/** What the app tells the page of the listing management. */
export const ListingManagementWebviewAction = {
  UpdateListingsFilters: 'updateListingsFilters',
  RefreshAdsProducts: 'refreshAdsProducts',
} as const;
export type ListingManagementWebviewAction = ValueOf<typeof ListingManagementWebviewAction>;
