export type { AggregationFilters } from './haldenFilters';
export { useHalden } from './useHalden';
export { useHaldenTransactionAggregation } from './useHaldenTransactionAggregation';
