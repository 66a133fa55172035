import { FieldName, type ListingCreationEntity } from '@core/local-database';
import { atom } from 'jotai';
import { listingAtom } from '../listingAtoms';
import { flagsOf } from './flagsOf';

const fields = {
  isMaintenanceFeeVisible: FieldName.PriceMaintenanceFee,
  isPricePerAreaVisible: FieldName.PricePerSqft,
  isPriceInsightsVisible: FieldName.PriceInsights,
};
const addressFields = {
  isUnitVisible: FieldName.LocationAddressUnit,
  isBlockVisible: FieldName.LocationAddressBlock,
  isFloorVisible: FieldName.LocationAddressFloor,
};

export const priceVisibilityAtom = atom((get) => {
  const flags = flagsOf(get, fields);
  const address = flagsOf(get, addressFields);
  const listing = get(listingAtom);
  return {
    ...flags,
    // The insights are those of one unit.
    isUnitNumberVisible: flags.isPriceInsightsVisible && Object.values(address).some(Boolean),
    isPriceInsightsAlertVisible: Boolean(
      listing &&
        !listing.estimatedPrice &&
        listing.medianTransactedPrice &&
        !(listing.locationAddressFloor && listing.locationAddressUnit),
    ),
    isPriceInsightsBadgeVisible: percentageDifferenceOf(listing) !== 0,
  };
});

/** By how many percent the listing was priced above what is usual. */
export function percentageDifferenceOf(listing?: ListingCreationEntity) {
  const price = listing?.priceInsightListingPrice;
  const usual = listing?.estimatedPrice || listing?.medianTransactedPrice;
  return price && usual ? ((price - usual) / usual) * 100 : 0;
}
