/*
 * Translates the filters into the queries for the list and for the export file. Both share the
 * helpers for the status and the custom period, and only the list carries a page and a chosen
 * place.
 */
import { toDayText } from '../period/days';
import {
  ListingTypeFilter,
  PropertyTypeFilter,
  type ReportFilters,
  StatusCode,
  TimeframeCode,
} from './reportFilters';
import type { LocationSuggestion } from './SearchLocationsUseCase';

export interface ExportRequest {
  agentId: string;
  filters: ReportFilters;
}

export interface ListRequest extends ExportRequest {
  /**
   * Sent as its display text and object type; its id is not used.
   */
  selectedLocation?: LocationSuggestion;
  page: number;
  limit: number;
}

/**
 * PAST becomes three codes in one text and ALL becomes undefined, which means no status at all;
 * ACT and SUSP pass unchanged.
 */
function listingStatus({ statusCode }: ReportFilters) {
  if (statusCode === StatusCode.All) return undefined;
  return statusCode === StatusCode.Past ? 'COMP,DEL,EXP' : statusCode;
}

/** The custom period. Only one of its ends may be known. */
const customPeriod = ({ customStartDate, customEndDate }: ReportFilters) => ({
  fromDate: customStartDate && toDayText(customStartDate),
  toDate: customEndDate && toDayText(customEndDate),
});

/**
 * The period goes out in one of two forms: 7d gives dateRange '7d', while CUSTOM gives fromDate
 * and toDate. Custom dates that outlast a change of timeframe thus stay out of the query. Without
 * a chosen place the last spread adds no keys.
 */
export const toFetchListingsRequest = ({
  agentId,
  filters,
  selectedLocation,
  page,
  limit,
}: ListRequest) => ({
  agentId,
  propertyType: filters.propertyType,
  transactionType: filters.listingType,
  listingStatus: listingStatus(filters),
  sortBy: filters.sortParam,
  sortOrder: filters.sortOrder,
  page,
  limit,
  getCoverImage: true,
  ...(filters.timeframe === TimeframeCode.Custom
    ? customPeriod(filters)
    : { dateRange: filters.timeframe }),
  ...(selectedLocation && {
    searchQuery: selectedLocation.displayText,
    objectType: selectedLocation.objectType,
  }),
});

/** The export names the period otherwise than the list, and knows no "ALL". */
export const toExportListingsRequest = ({ agentId, filters }: ExportRequest) => ({
  agentId,
  sortBy: filters.sortParam,
  sortOrder: filters.sortOrder,
  ...(filters.timeframe === TimeframeCode.Custom
    ? customPeriod(filters)
    : { rangeFilter: filters.timeframe }),
  listingStatus: listingStatus(filters),
  transactionType: filters.listingType === ListingTypeFilter.All ? undefined : filters.listingType,
  propertyType: filters.propertyType === PropertyTypeFilter.All ? undefined : filters.propertyType,
});
