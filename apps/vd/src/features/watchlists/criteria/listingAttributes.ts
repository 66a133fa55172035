import type { ValueOf } from '@vd/base/constants/ValueOf';

/** The market of a watchlist. */
export const PropertyGroupTypeConst = {
  Residential: 'residential',
  Commercial: 'commercial',
} as const;
export type PropertyGroupType = ValueOf<typeof PropertyGroupTypeConst>;

export const ListingTypeConst = { Rent: 'rent', Sale: 'sale' } as const;
export type ListingType = ValueOf<typeof ListingTypeConst>;

/** The group of public housing, whose name keeps its capitals. */
export const LISTING_TYPE_GROUP_HDB = 'H';
