/*
 * Gives each filter value a message id and gathers these tables into one entry per chip. An entry
 * ties a title to the field of ReportFilters that the chip reads and changes, and to the labels of
 * its choices. Order counts at both levels, since chips and radio buttons are drawn in the order
 * of the keys. The tables are typed by the value unions, so a new value without a label does not
 * compile.
 */
import {
  ListingTypeFilter,
  PropertyTypeFilter,
  SortParam,
  StatusCode,
  TimeframeCode,
} from '../data/reportFilters';

// What each choice is called, in the order in which they are offered.

const SORT_LABELS: Record<SortParam, string> = {
  [SortParam.Date]: 'sort.most_recent',
  [SortParam.Impressions]: 'sort.most_impressions',
  [SortParam.Views]: 'sort.most_views',
  [SortParam.Leads]: 'sort.most_leads',
};
/**
 * All comes first here although StatusCode lists it last; this table sets the order on screen.
 */
export const STATUS_CODE_LABELS: Record<StatusCode, string> = {
  [StatusCode.All]: 'filter.status.all',
  [StatusCode.Active]: 'filter.status.active',
  [StatusCode.Past]: 'filter.status.past',
  [StatusCode.Suspended]: 'filter.status.suspended',
};
export const LISTING_TYPE_LABELS: Record<ListingTypeFilter, string> = {
  [ListingTypeFilter.All]: 'filter.listing_type.all',
  [ListingTypeFilter.Sale]: 'filter.listing_type.sale',
  [ListingTypeFilter.Rent]: 'filter.listing_type.rent',
};
export const PROPERTY_TYPE_LABELS: Record<PropertyTypeFilter, string> = {
  [PropertyTypeFilter.All]: 'filter.property_type.all',
  [PropertyTypeFilter.Residential]: 'filter.property_type.residential',
  [PropertyTypeFilter.Commercial]: 'filter.property_type.commercial',
};
/**
 * Keys such as '7d' keep their written order. A bare '7' would not, as JavaScript lists
 * whole-number keys first.
 */
export const TIMEFRAME_LABELS: Record<TimeframeCode, string> = {
  [TimeframeCode.Days7]: 'filter.timeframe.days_7',
  [TimeframeCode.Days30]: 'filter.timeframe.days_30',
  [TimeframeCode.Days60]: 'filter.timeframe.days_60',
  [TimeframeCode.Days180]: 'filter.timeframe.days_180',
  [TimeframeCode.Custom]: 'filter.timeframe.custom',
};

export interface FilterConfig {
  titleKey: string;
  /**
   * Limited to fields whose values are plain texts, so that a current value can be looked up in
   * labels. The custom dates are set through the range modal instead.
   */
  field: 'sortParam' | 'statusCode' | 'listingType' | 'propertyType' | 'timeframe';
  /** The texts of its choices, by their values. */
  labels: Readonly<Record<string, string>>;
}

/** By what the report is sorted and filtered, in the order of the chips. */
export const FILTER_MODAL_CONFIGS = {
  sort: { titleKey: 'sort.title', field: 'sortParam', labels: SORT_LABELS },
  status: { titleKey: 'filter.status.title', field: 'statusCode', labels: STATUS_CODE_LABELS },
  listingType: {
    titleKey: 'filter.listing_type.title',
    field: 'listingType',
    labels: LISTING_TYPE_LABELS,
  },
  propertyType: {
    titleKey: 'filter.property_type.title',
    field: 'propertyType',
    labels: PROPERTY_TYPE_LABELS,
  },
  timeframe: {
    titleKey: 'filter.timeframe.title',
    field: 'timeframe',
    labels: TIMEFRAME_LABELS,
  },
} satisfies Record<string, FilterConfig>;
/**
 * Because satisfies checks the entries without widening them, this is the union of the names above
 * and not just string.
 */
export type FilterName = keyof typeof FILTER_MODAL_CONFIGS;
