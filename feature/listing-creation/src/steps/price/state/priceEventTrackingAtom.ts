import type { ListingCreationEntity } from '@core/local-database';
import { steadyAtom } from '../../../base/steadyAtom';
import { listingAtom } from '../../../draft/listingAtoms';
import { stepEventOf } from '../../../draft/state';
import { priceInsightResultAtom } from '../insights/priceInsightAtoms';

const describe = (listing: ListingCreationEntity) => ({
  price_type: listing.priceType,
  selling_price: listing.listingTypeCode === 'SALE' ? listing.priceValue : undefined,
  rental_price: listing.listingTypeCode === 'RENT' ? listing.priceValue : undefined,
  maintenance_fee: listing.priceMaintenanceFee,
  floor: listing.locationAddressFloor,
  unit_number: listing.locationAddressUnit,
  price: listing.priceValue,
  estimated_price: listing.estimatedPrice,
  median_transacted_price: listing.medianTransactedPrice,
  latest_transacted_price: listing.latestTransactedPrice,
  median_similar_listings: listing.similarListingsMedianPrice,
});

const stepEventAtom = stepEventOf('select_price', (listing) => ({
  ...describe(listing),
  price_insights_clicked: listing.loadPriceInsightCount,
}));

export const priceEventTrackingAtom = steadyAtom((get) => {
  const stepEvent = get(stepEventAtom);
  const listing = get(listingAtom);
  if (!stepEvent || !listing) return undefined;
  const insights = get(priceInsightResultAtom);
  const error = insights && (insights.status === 'failure' ? 'yes' : 'no');
  return {
    ...stepEvent,
    payload: { ...stepEvent.payload, error },
    priceInsightsPayload: { ...describe(listing), error },
  };
});
