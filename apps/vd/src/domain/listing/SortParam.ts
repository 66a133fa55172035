import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What listings can be sorted by. */
export const SortParam = {
  CreatedDate: 'created_date',
  StartDate: 'start_date',
  Performance: 'performance',
  Price: 'price',
  FloorArea: 'floorarea',
  QualityScore: 'quality_score',
  Name: 'name',
  EndDate: 'end_date',
  UpdatedDate: 'updated_date',
  Date: 'date',
  Leads: 'leads',
  Impressions: 'impression',
  Views: 'views',
} as const;
export type SortParam = ValueOf<typeof SortParam>;

export const SortOrder = { Ascending: 'asc', Descending: 'desc' } as const;
export type SortOrder = ValueOf<typeof SortOrder>;

/** The agent's choice of an order. */
export interface ListingSort {
  sortOption: SortParam;
  order?: SortOrder;
}
