import { Config } from '@core/env';
import type { MapPoint } from '@platform/map';
import { METERS_PER_DEGREE_LAT } from '../constants';
import { promotedListing } from '../images';
import type { CompetingListing, SimilarListing } from './CompetingListingsData';
import { formatPrice } from './labels';

// There is no service for competing listings yet. Until then these examples stand around every listing,
// and the screen says so.

const region = 'Bedok / Tanah Merah (D16)';
const ownName = '112 Bedok North Street 2';

/** The blocks nearby, each so many metres to the east and the north of the listing. */
const blocks = [
  ['subzone-1', 'Bedok North Ave 1', 595_000, 625_000, 3, 120, 220],
  ['subzone-2', 'Bedok North Ave 3', 595_000, 730_000, 8, 260, 120],
  ['nearby-1', 'Bedok Reservoir Rd', 627_000, 627_000, 1, 300, -60],
  ['subzone-3', 'Chai Chee Ave', 600_000, 630_000, 2, -180, 40],
  ['nearby-2', 'New Upper Changi Rd', 588_000, 610_000, 16, -320, -40],
  ['subzone-4', 'Bedok Sth Ave 2', 623_000, 630_000, 5, -120, -200],
  ['nearby-3', 'Tanah Merah Kechil', 610_000, 615_000, 2, 80, -240],
] as const;

const idsOf = (block: number, count: number) =>
  Array.from({ length: count }, (_, index) => String(900_000_001 + 100 * block + index));

export function getMockSimilarListingsResult({ latitude, longitude }: MapPoint, projectId: string) {
  const metersPerDegreeLong = METERS_PER_DEGREE_LAT * Math.cos((latitude * Math.PI) / 180);
  const ownBlock: SimilarListing = {
    area: ownName,
    region,
    propertyId: projectId,
    propertyName: ownName,
    latitude,
    longitude,
    priceRange: { min: 585_000, max: 630_000 },
    listingIds: idsOf(0, 9),
  };
  const nearby = blocks.map(
    ([propertyId, name, min, max, count, east, north], index): SimilarListing => ({
      area: name,
      region,
      propertyId,
      propertyName: name,
      latitude: latitude + north / METERS_PER_DEGREE_LAT,
      longitude: longitude + east / metersPerDegreeLong,
      priceRange: { min, max },
      listingIds: idsOf(index + 1, count),
    }),
  );
  return { similarListings: [ownBlock, ...nearby] };
}

const sizes = [793, 649, 721, 698];

export const getMockListingsByIds = (ids: readonly string[]) =>
  ids.map(
    (id, index): CompetingListing => ({
      id,
      price: formatPrice(600_000 + 15_000 * (index % 5)),
      sizeLabel: `${sizes[index % sizes.length]} sqft`,
      bedroomCount: 2,
      bathroomCount: 2,
      coverImage: promotedListing,
      listingUrl: `${Config.ORIGINS['portal-web']}/listing/${id}`,
    }),
  );
