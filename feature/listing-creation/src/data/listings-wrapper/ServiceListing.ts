import type { ListingImage, ListingVideo } from '@core/local-database';
import type { ListingStatus } from './codes';

/** A photo or plan, as the service lists it; its addresses may have a place for the size. */
export interface ServiceImage extends ListingImage {
  urlTemplate?: string;
  thumbnailUrl?: string;
}

export interface ServiceVideo extends ListingVideo {
  url?: string;
  embedHtml?: string;
  thumbnailUrl?: string;
  converted?: string[];
}

export interface ServiceMedia {
  project?: ServiceImage[];
  projectFloorPlans?: ServiceImage[];
  listingImages?: ServiceImage[];
  listingFloorPlans?: ServiceImage[];
  listingSitePlans?: ServiceImage[];
  listingVideos?: ServiceVideo[];
  listingVirtualTours?: ServiceVideo[];
  cover?: Record<string, unknown>;
  /** Which media of the project the agent has taken in, and which left out. */
  included?: (number | string)[];
  excluded?: (number | string)[];
}

/** A headline or description for one brand and language. */
export interface ServiceText {
  text: string;
  locale: string | null;
  brand: string | null;
}

type PlaceId = number | string | null;

/** What the service knows of the property's project, whether it was picked or typed. */
export interface ServiceProject {
  id?: number | string;
  locationId?: number | string;
  name?: string;
  names?: { locale: string; text: string }[];
  property?: { subType?: string; unitType?: string };
  tenureCode?: string;
  completionYear?: number;
  floors?: number;
  facilities?: string[];
  locationLevels?: {
    level200Id?: PlaceId;
    level300Id?: PlaceId;
    level500Id?: PlaceId;
    level600Id?: PlaceId;
    level700Id?: PlaceId;
    customLevels?: { noDataForCertainLevel?: boolean | null; customText?: string | null }[] | null;
  };
  locationPoint?: { lat: number | null; lon: number | null };
}

/**
 * A listing as the listings-wrapper service returns it: in the form in which it was sent, with what
 * the service adds. Members that are read one by one stand in `answerPlaces`.
 */
export interface ServiceListing {
  id: number;
  version: number;
  statusCode: ListingStatus;
  postedOnBrands?: string[];
  listingType?: { code: string; subTypeCode?: string | null };
  referenceNumber?: string | null;
  referenceNote?: string | null;
  parkingFee?: string | null;
  headlines?: ServiceText[];
  descriptions?: ServiceText[];
  lister?: { type: string; metaByType?: Partial<Record<string, Lister>> };
  location?: {
    address?: {
      postalCode?: string | null;
      maskLocation?: boolean;
      block?: string | null;
      floor?: string | null;
      unit?: string | null;
      maskUnitNumber?: boolean;
    };
    street?: string | null;
    hdbEstate?: { code?: number | string | null } | null;
  };
  project?: { type: string; metaByType?: Partial<Record<string, ServiceProject>> };
  media?: ServiceMedia;
}

interface Lister {
  name?: string;
  license?: string;
  contacts?: { type: string; value: string }[];
}
