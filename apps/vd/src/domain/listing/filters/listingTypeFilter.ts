import { type ListingTypeCode, ListingTypeCodes } from '@vd/base/constants/listingCodes';
import type { ListingFilter } from './ListingFilter';

const typeFilter = 'listing_type_filter';

const selectionsByType = {
  [ListingTypeCodes.Sale]: [0],
  [ListingTypeCodes.Rent]: [1],
  [ListingTypeCodes.All]: [0, 1],
};

/** The listing type that the filters hold. Whatever is neither sale nor rent alone means all. */
export const getListingTypeCode = (filters: ListingFilter[]): ListingTypeCode => {
  const selections = filters.find(({ id }) => id === typeFilter)?.selections.join();
  const types = [ListingTypeCodes.Sale, ListingTypeCodes.Rent];
  return types.find((type) => selectionsByType[type].join() === selections) ?? ListingTypeCodes.All;
};

export const chooseListingType = (filters: ListingFilter[], type: ListingTypeCode) =>
  filters.map((filter) =>
    filter.id === typeFilter ? { ...filter, selections: selectionsByType[type] } : filter,
  );
