import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import type { ListingDocument } from '../document/ListingDocument';
import { priceTypeOf, removeFloatingNumbers } from '../document/listingFacts';
import { getMinPricePerSizeValue } from './limits';

/** Whether the price is high enough for the floor area. */
export function minFloorSizeValidation(listing: ListingDocument) {
  if (priceTypeOf(listing) === 'POA') return true;
  const price = listing.price?.value ?? 0;
  const size = listing.sizes?.floorArea?.[0]?.value || 0;
  const divisor =
    Config.COUNTRY === Countries.Th
      ? Number.parseInt(removeFloatingNumbers(size).replaceAll(',', ''), 10) || 0
      : Number(size);
  const pricePerSize = Math.round((price / divisor) * 100) / 100;
  return pricePerSize >= getMinPricePerSizeValue(listing.typeCode);
}
