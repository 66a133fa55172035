import { getFilterSelectedValues } from '@vd/features/listings/model/filters/chosenOptions';
import type { ListingFilter } from '@vd/features/listings/model/filters/ListingFilter';
import { labelOf } from './filterLabels';

/** The labels of a filter's chosen options; nothing when none is chosen. */
export const getSelectedAnalyticsKeyFromFilter = (filter: ListingFilter) => {
  const codes = getFilterSelectedValues(filter);
  const isType = filter.id === 'listing_type_filter';
  return codes.length > 0
    ? codes.map((code) => labelOf(isType ? code.toLowerCase() : code)).join()
    : undefined;
};
