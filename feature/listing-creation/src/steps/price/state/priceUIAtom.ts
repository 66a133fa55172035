import { BuildProfile, type BuildProfileId } from '@core/env';
import { formatNumber } from '@core/i18n/format';
import type { ListingCreationEntity } from '@core/local-database';
import { steadyAtom } from '../../../base/steadyAtom';
import { hasOwnInsights } from '../../../data/pricing/priceInsightQuestion';
import { listingAtom, stepFactsAtom } from '../../../draft/listingAtoms';
import { buildProfileAtom } from '../../../draft/state';
import {
  percentageDifferenceOf,
  priceVisibilityAtom,
} from '../../../draft/visibility/priceVisibilityAtom';
import { priceTypeAtom } from './priceTypeAtom';

/** How many characters the price may have, with the commas. */
const priceLengths = {
  sg: { sale: 12, rent: 12 },
  my: { sale: 14, rent: 11 },
  orl: { sale: 15, rent: 12 },
  th: { sale: 18, rent: 12 },
};
const feeLengths = { sg: 14, my: 7, orl: 7, th: 14 };

/** Landed property in Singapore is priced by its land. */
function pricePerAreaOf(listing: Partial<ListingCreationEntity>, buildProfile: BuildProfileId) {
  const {
    priceValue: price,
    unitDetailsFloorSizeValue: floorSize,
    unitDetailsLandSizeValue: landSize,
  } = listing;
  if (!price || !floorSize) return '0';
  const isByLand = buildProfile === BuildProfile.Singapore && listing.propertyType === 'L';
  const area = (isByLand && landSize) || floorSize;
  return formatNumber(price / area, { maximumFractionDigits: 2 });
}

/** The step as its screen shows it. */
export const priceUIAtom = steadyAtom((get) => {
  const listing: Partial<ListingCreationEntity> = get(listingAtom) ?? {};
  const buildProfile = get(buildProfileAtom);
  const priceTypes = get(priceTypeAtom);
  const isSale = listing.listingTypeCode !== 'RENT';
  return {
    ...get(stepFactsAtom),

    isSale,
    priceTypesCode: listing.priceType,
    defaultPriceType: priceTypes.find(({ code }) => code === ''),
    priceTypeDescription: priceTypes.find(({ code }) => code === listing.priceType)?.description,
    priceValue: listing.priceValue,
    priceInputLength: priceLengths[buildProfile][isSale ? 'sale' : 'rent'],
    addressFloor: listing.locationAddressFloor,
    addressUnit: listing.locationAddressUnit,
    maintenanceFee: listing.priceMaintenanceFee,
    maintenanceFeeInputLength: feeLengths[buildProfile],
    pricePerArea: pricePerAreaOf(listing, buildProfile),

    priceInsightListingPrice: listing.priceInsightListingPrice ?? 0,
    estimatedPrice: listing.estimatedPrice ?? 0,
    medianTransactedPrice: listing.medianTransactedPrice ?? 0,
    lowestTransactedPrice: listing.lowestTransactedPrice ?? 0,
    highestTransactedPrice: listing.highestTransactedPrice ?? 0,
    latestTransactedPrice: listing.latestTransactedPrice ?? 0,
    latestTransactionDate: listing.latestTransactionDate,
    similarListingsMedianPrice: listing.similarListingsMedianPrice ?? 0,
    /** Figures of another unit, or of a sale in place of a rental, would mislead. */
    hasOwnInsights: hasOwnInsights(listing as ListingCreationEntity),
    percentageDifference: percentageDifferenceOf(get(listingAtom)),
    ...get(priceVisibilityAtom),
  };
});
