/**
 * Holds the values by which the report can be sorted and filtered, the shape of one chosen set,
 * and the set to start from. Each constant object has a type of the same name, the union of its
 * values, which ValueOf derives; an entry added to the object therefore widens the type too.
 */
type ValueOf<Table> = Table[keyof Table];

// The report service knows these values.

export const SortParam = {
  Date: 'date',
  Impressions: 'impressions',
  Views: 'views',
  Leads: 'leads',
} as const;
export type SortParam = ValueOf<typeof SortParam>;

export const SortOrder = { Descending: 'desc' } as const;
export type SortOrder = ValueOf<typeof SortOrder>;

/**
 * PAST and ALL are not sent as they stand: reportQueries turns PAST into three codes and leaves
 * the status out for ALL.
 */
export const StatusCode = { Active: 'ACT', Past: 'PAST', Suspended: 'SUSP', All: 'ALL' } as const;
export type StatusCode = ValueOf<typeof StatusCode>;

export const ListingTypeFilter = { All: 'ALL', Sale: 'SALE', Rent: 'RENT' } as const;
export type ListingTypeFilter = ValueOf<typeof ListingTypeFilter>;

export const PropertyTypeFilter = {
  All: 'ALL',
  Residential: 'RESIDENTIAL',
  Commercial: 'COMMERCIAL',
} as const;
export type PropertyTypeFilter = ValueOf<typeof PropertyTypeFilter>;

export const TimeframeCode = {
  Days7: '7d',
  Days30: '30d',
  Days60: '60d',
  Days180: '180d',
  Custom: 'CUSTOM',
} as const;
export type TimeframeCode = ValueOf<typeof TimeframeCode>;

/** What the report shows, and in which order. */
export interface ReportFilters {
  sortParam: SortParam;
  sortOrder: SortOrder;
  statusCode: StatusCode;
  listingType: ListingTypeFilter;
  propertyType: PropertyTypeFilter;
  timeframe: TimeframeCode;
  /** The custom period, as midnights in UTC. It may outlast another timeframe. */
  customStartDate?: Date;
  customEndDate?: Date;
}

/**
 * A filter chip shows as active when its value differs from the one here, so a changed default
 * also changes which chips stand out.
 */
export const DEFAULT_FILTERS: ReportFilters = {
  sortParam: SortParam.Date,
  sortOrder: SortOrder.Descending,
  statusCode: StatusCode.Active,
  listingType: ListingTypeFilter.All,
  propertyType: PropertyTypeFilter.All,
  timeframe: TimeframeCode.Days30,
};
