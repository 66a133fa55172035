import type { MapPoint } from '@platform/map';
import type { MarkerCategory } from '../constants';

/** A block or project, with the listings in it that are like the agent's. */
export interface SimilarListing {
  area: string;
  region: string;
  propertyId: string;
  propertyName: string;
  latitude: number;
  longitude: number;
  priceRange: { min: number; max: number };
  listingIds: string[];
}

export interface CompetingListing {
  id: string;
  price: string;
  sizeLabel: string;
  bedroomCount: number;
  bathroomCount: number;
  coverImage: number;
  listingUrl: string;
}

/** One block on the map. */
export interface CompetingMarker {
  id: string;
  category: MarkerCategory;
  position: MapPoint;
  priceRangeLabel: string;
  projectName: string;
  listings: CompetingListing[];
}

export interface CompetingListingsData {
  /** By what the listings are matched. */
  criteria: { propertyType: string; listingType: string; sizeRange: string; bedroomCount: string };
  totalCount: number;
  radiusLabel: string;
  radiusMeters: number;
  markers: CompetingMarker[];
}
