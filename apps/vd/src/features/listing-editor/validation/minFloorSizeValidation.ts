import type { ListingDocument } from '../document/ListingDocument';
import { numberOf, priceTypeOf } from '../document/listingFacts';
import { getMinPricePerSizeValue } from './limits';

/** Whether the price is high enough for the floor area. */
export function minFloorSizeValidation(listing: ListingDocument) {
  if (priceTypeOf(listing) === 'POA') return true;
  const price = listing.price?.value ?? 0;
  const size = numberOf(listing.sizes?.floorArea?.[0]?.value || 0);
  const pricePerSize = Math.round((price / size) * 100) / 100;
  return pricePerSize >= getMinPricePerSizeValue(listing.typeCode);
}
