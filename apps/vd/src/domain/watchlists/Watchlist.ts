import type { SearchParams } from './SearchParams';

/** What the agent is told of at once. */
export interface NotificationFlags {
  listingAddition: boolean;
  listingPriceChange: boolean;
}

/** A search that the agent has saved, as the service keeps it. */
export interface Watchlist {
  watchlistId: string;
  watchlistName: string;
  selectionCriteria?: SearchParams | null;
  /** The criteria as an agent reads them. */
  selectionCriteriaText?: string;
  locationDisplayText?: string;
  hasUnreadNotifications?: boolean;
  notifyOn?: NotificationFlags;
}

/** The service may write ids as numbers. */
export const readWatchlist = (record: Watchlist): Watchlist => ({
  ...record,
  watchlistId: `${record.watchlistId}`,
});

/** Where a list stands that comes page by page. */
export interface Pagination {
  page: number;
  pageSize: number;
  totalPages: number;
  totalRecords: number;
  hasNext: boolean;
}

export const initialPagination: Pagination = {
  page: 1,
  pageSize: 20,
  totalPages: 0,
  totalRecords: 0,
  hasNext: false,
};
