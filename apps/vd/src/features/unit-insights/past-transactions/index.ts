export { formatValuationEstimatesForUI } from './formatValuationEstimatesForUI';
export { isSalesMetaData } from './metadataKinds';
export { getBathroomCountFromSelection, getBedroomCountFromSelection } from './roomCounts';
export * from './unitTypes';
export { useOwnTransactionFilters } from './useOwnTransactionFilters';
export { hundredAround } from './useTransactionFilters';
