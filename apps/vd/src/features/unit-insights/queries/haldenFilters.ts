import type { TransactionFilters } from '../store/records';
import { FilterMap } from '../store/transactionCodes';

type FilterKey = keyof TransactionFilters;

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

function conditionOf(key: FilterKey, value: TransactionFilters[FilterKey]) {
  if (Array.isArray(value)) return { in: value };
  const operator = FilterMap[key];
  return operator === 'range' ? value : { [operator]: value };
}

/** Says how transactions are compared with each filter. What has no value is left out. */
export const buildSalesTransactionsSGFilters = (given: TransactionFilters = {}) => ({
  filters: Object.fromEntries(
    (Object.keys(FilterMap) as FilterKey[])
      .filter((key) => isGiven(given[key]) && (given[key] as { length?: number }).length !== 0)
      .map((key) => [key, conditionOf(key, given[key])]),
  ),
});

export interface AggregationFilters {
  propertyIdVando?: number | string;
  bedrooms?: number | string;
  bathrooms?: number | string;
  areaSqft?: number;
}

const aggregationKeys = ['propertyIdVando', 'bedrooms', 'bathrooms', 'areaSqft'] as const;

/** Aggregations are of one area, not of a range. */
export const buildTransactionAggregationSGFilters = (given: AggregationFilters) => ({
  filters: Object.fromEntries(
    aggregationKeys.filter((key) => isGiven(given[key])).map((key) => [key, { eq: given[key] }]),
  ),
});
