export { AvailabilityActionTypes } from './AvailabilityActionTypes';
export type { AdProduct } from './ad-products/AdProduct';
export type { AutoRepostSchedule, DaySchedule } from './ad-products/AutoRepostSchedule';
export * from './ad-products/convertSelectedSchedulesToSchedules';
export * from './ad-products/listingPerformanceTexts';
export * from './ad-products/lumenoSunset';
export { makeAdProducts } from './ad-products/makeAdProducts';
export { mapAutoRepostToProduct } from './ad-products/mapAutoRepostToProduct';
export {
  type ListingPerformanceReport,
  PerformanceSuggestion,
} from './ad-products/PerformanceSuggestion';
export type { FeatureFlags } from './FeatureFlags';
export { chooseListingStatus } from './filters/chooseListingStatus';
export * from './filters/chosenOptions';
export * from './filters/defaultFilters';
export { filterConfigs } from './filters/filterConfigs';
export { filterSelectionParams } from './filters/filterSelectionParams';
export { keepChoices } from './filters/keepChoices';
export * from './filters/ListingFilter';
export { chooseListingType, getListingTypeCode } from './filters/listingTypeFilter';
export { processFilterValue, readListingQuery } from './filters/readListingQuery';
export { getIsRankLoading } from './getIsRankLoading';
export { isTemporaryListing } from './isTemporaryListing';
export type {
  AdvertItem,
  IssuesById,
  ListingIssue,
  ListingItem,
  ManagedListing,
  SingleStatusCode,
} from './ManagedListing';
export { MessageType } from './MessageType';
export { PromptSource, PromptType } from './PromptType';
export { readListing } from './readListing';
export * from './SortParam';
