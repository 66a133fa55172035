import type { FeatureFlags } from '../FeatureFlags';
import { getFilterSelectedValues, getStatusCodeFilter } from './chosenOptions';
import { getFreshFilters } from './defaultFilters';
import { type FilterOption, MainFilterType, NOTHING_CHOSEN } from './ListingFilter';

type Value = string | string[];

const firstOf = (value: Value) => [value].flat()[0] ?? '';

/**
 * The places of the options that a value names. An option may stand for several codes at once, which
 * the value then names in any order.
 */
export const processFilterValue = (options: FilterOption[], value: Value) => {
  const named = new Set([value].flat().flatMap((codes) => codes.split(',')));
  const places = options.flatMap((option, place) =>
    option['filter-code'].split(',').every((code) => named.has(code)) ? place : [],
  );
  return places.length > 0 ? places : [NOTHING_CHOSEN];
};

/**
 * What a link to My Listings asks for: the status shown, the filters, and the parameters that no
 * filter carries. They hold whatever their order in the link.
 */
export const readListingQuery = (query: Readonly<Record<string, Value>>, flags: FeatureFlags) => {
  const filters = getFreshFilters(flags).map((filter) => {
    const value = query[filter['filter-param']];
    if (value === undefined) return filter;
    const isSingle = filter.type === MainFilterType.Radio;
    const selections = processFilterValue(filter.options, isSingle ? firstOf(value) : value);
    return { ...filter, selections };
  });
  const names = new Set(['queryInitTime', ...filters.map((filter) => filter['filter-param'])]);
  const status = getStatusCodeFilter(filters);
  const [statusCode = firstOf(query.status_code ?? '')] = status
    ? getFilterSelectedValues(status)
    : [];
  return {
    filters,
    statusCode,
    params: Object.fromEntries(Object.entries(query).filter(([name]) => !names.has(name))),
  };
};
