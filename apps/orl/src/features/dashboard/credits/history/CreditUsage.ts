interface Coded {
  code?: number | string | null;
  description?: string | null;
}

/** Credits that were spent. */
export interface CreditUsage {
  listingId?: number | string | null;
  listingPreviewLink?: string | null;
  listingTitle?: { en_GB?: string | null } | null;
  activity?: { title?: string | null; description?: string | null } | null;
  channel?: Coded | null;
  cost?: number | null;
  creditType?: Coded | null;
  date: string;
  product?: Coded | null;
  productDuration?: number | string | null;
}

/** Which of them an agent wants to see. Code 0 stands for all. */
export interface UsageFilters {
  listingId: string | null;
  dateFrom: string;
  dateTo: string;
  activityGroupCodes: number[];
  creditTypeCode: number;
}

export interface CreditHistoryParams {
  filtersState?: UsageFilters;
  /** How many kinds of filters are set. */
  counter?: number;
}
