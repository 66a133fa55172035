import type { FeatureFlags } from '../FeatureFlags';
import { getFilterSelectedValues, getStatusCodeFilter } from './chosenOptions';
import { getFreshFilters } from './defaultFilters';
import { type FilterOption, MainFilterType, NOTHING_CHOSEN } from './ListingFilter';

type Value = string | string[];

const firstOf = (value: Value) => [value].flat()[0] ?? '';

const codesIn = (value: Value) => [value].flat().flatMap((codes) => codes.split(','));

/**
 * The places of the options that a value names. An option may stand for several codes: a status for
 * all of them together, in any order, another option for each.
 */
export const processFilterValue = (options: FilterOption[], value: Value, isStatus = false) => {
  const named = new Set(codesIn(value));
  const places = options.flatMap((option, place) => {
    const codes = option['filter-code'].split(',');
    const isNamed = isStatus
      ? codes.every((code) => named.has(code))
      : codes.some((code) => named.has(code));
    return isNamed ? place : [];
  });
  return places.length > 0 ? places : [NOTHING_CHOSEN];
};

/**
 * What a link to My Listings asks for: the status shown, the filters, and the parameters that no
 * filter carries. They hold whatever their order in the link.
 */
export const readListingQuery = (query: Readonly<Record<string, Value>>, flags: FeatureFlags) => {
  const fresh = getFreshFilters(flags);
  /** What the agent could choose as well. The service may know more: that goes on as it came. */
  const isOffered = (name: string, value: Value) => {
    const options = fresh.flatMap((one) => (one['filter-param'] === name ? one.options : []));
    const codes = new Set(options.flatMap((option) => option['filter-code'].split(',')));
    return name === 'status_code' || codesIn(value).every((code) => codes.has(code));
  };
  const names = new Set(
    fresh
      .map((filter) => filter['filter-param'])
      .filter((name) => query[name] !== undefined && isOffered(name, query[name])),
  );
  const filters = fresh.map((filter) => {
    const value = query[filter['filter-param']];
    if (value === undefined || !names.has(filter['filter-param'])) return filter;
    const isStatus = filter.type === MainFilterType.Radio;
    const selections = processFilterValue(
      filter.options,
      isStatus ? firstOf(value) : value,
      isStatus,
    );
    return { ...filter, selections };
  });
  const status = getStatusCodeFilter(filters);
  const [statusCode = firstOf(query.status_code ?? '')] = status
    ? getFilterSelectedValues(status)
    : [];
  return {
    filters,
    statusCode,
    params: Object.fromEntries(
      Object.entries(query).filter(([name]) => name !== 'queryInitTime' && !names.has(name)),
    ),
  };
};
