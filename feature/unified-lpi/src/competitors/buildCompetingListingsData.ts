import type { MapPoint } from '@platform/map';
import { MarkerCategory } from '../constants';
import type {
  CompetingListing,
  CompetingListingsData,
  CompetingMarker,
  SimilarListing,
} from './CompetingListingsData';
import { formatPriceRangeLabel, formatRadiusLabel } from './labels';
import { getMockListingsByIds } from './sampleListings';

const RADIUS_KM = 1;

const criteria = {
  propertyType: 'HDB',
  listingType: 'Sale',
  sizeRange: '649 - 793 sqft',
  bedroomCount: '2',
};

export function mapSimilarListingToCompetingMarker(
  { propertyId, propertyName, latitude, longitude, priceRange, listingIds }: SimilarListing,
  projectId: string,
  center: MapPoint,
  listings: ReadonlyMap<string, CompetingListing>,
): CompetingMarker {
  const isOwn = propertyId === projectId;
  return {
    id: propertyId,
    category: isOwn ? MarkerCategory.OwnBlock : MarkerCategory.Nearby,
    position: isOwn ? center : { latitude, longitude },
    priceRangeLabel: formatPriceRangeLabel(priceRange.min, priceRange.max),
    projectName: propertyName,
    listings: listingIds.flatMap((id) => listings.get(id) ?? []),
  };
}

/** The blocks around a listing, with what competes with it there. */
export function buildCompetingListingsData(
  similarListings: readonly SimilarListing[],
  projectId: string,
  center: MapPoint,
): CompetingListingsData {
  const ids = [...new Set(similarListings.flatMap(({ listingIds }) => listingIds))];
  const listings = new Map(getMockListingsByIds(ids).map((listing) => [listing.id, listing]));
  return {
    criteria,
    totalCount: ids.length,
    radiusLabel: formatRadiusLabel(RADIUS_KM),
    radiusMeters: RADIUS_KM * 1000,
    markers: similarListings.map((block) =>
      mapSimilarListingToCompetingMarker(block, projectId, center, listings),
    ),
  };
}
