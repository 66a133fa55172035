import { ListingPriceLevel } from '@vd/shell/constants/listingCodes';

// A product whose price has gone down, or up.
export const DOWN_PRICE_LEVELS: readonly string[] = [
  ListingPriceLevel.Low,
  ListingPriceLevel.VeryLow,
];
export const UP_PRICE_LEVELS: readonly string[] = [
  ListingPriceLevel.High,
  ListingPriceLevel.VeryHigh,
];
