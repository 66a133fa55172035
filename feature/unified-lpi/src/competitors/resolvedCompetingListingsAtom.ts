import type { MapPoint } from '@platform/map';
import { atom } from 'jotai';
import { MarkerCategory } from '../constants';
import { resolvedListingMetaAtom } from '../state';
import type {
  CompetingListing,
  CompetingListingsData,
  CompetingMarker,
  SimilarListing,
} from './CompetingListingsData';
import { formatPriceRangeLabel, formatRadiusLabel } from './labels';
import { getMockListingsByIds, getMockSimilarListingsResult } from './sampleListings';

/** Null until the listing is there, and for one without a place on the map. */
export const resolvedCompetingListingsAtom = atom((get) => {
  const listing = get(resolvedListingMetaAtom);
  const { lat, lon } = listing?.location?.point ?? {};
  if (typeof lat !== 'number' || typeof lon !== 'number') return null;

  const center = { latitude: lat, longitude: lon };
  const projectId = String(listing?.projectId ?? '');
  const { similarListings } = getMockSimilarListingsResult(center, projectId);
  return buildCompetingListingsData(similarListings, projectId, center);
});

const RADIUS_KM = 1;

const criteria = {
  propertyType: 'HDB',
  listingType: 'Sale',
  sizeRange: '649 - 793 sqft',
  bedroomCount: '2',
};

function mapSimilarListingToCompetingMarker(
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
function buildCompetingListingsData(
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
