/** One photo, floor plan, video or virtual tour. */
export interface ListingMediaItem {
  id?: number;
  statusCode?: string;
  sortOrder?: number;
  caption?: string;
  /** Addresses of the small and the large image. */
  V150?: string;
  V550?: string;
  /** The image of a library entry that has no `V550`. */
  url?: string;
  /** The image of a video or virtual tour. */
  thumb?: string;
  /** The uploaded video itself. */
  file?: string;
  embed_html?: string;
  /** Why the moderation has suspended it. */
  suspReason?: string;
  /** The agent has asked for another look. */
  appealSent?: boolean;
  [member: string]: unknown;
}

export interface ListingMedia {
  cover?: ListingMediaItem;
  listing?: ListingMediaItem[];
  listingFloorplans?: ListingMediaItem[];
  listingVideos?: ListingMediaItem[];
  listingVirtualTours?: ListingMediaItem[];
  property?: ListingMediaItem[];
  propertyFloorplans?: ListingMediaItem[];
  /** What the agent shows, or hides, of the library of the project. */
  included?: number[];
  excluded?: number[];
  [member: string]: unknown;
}

export interface Measure {
  value?: number | string;
  unit?: string;
  [member: string]: unknown;
}

interface Moment {
  /** In seconds. */
  unix?: number;
  date?: string;
  [member: string]: unknown;
}

interface Count {
  value?: number | string;
  [member: string]: unknown;
}

/**
 * A listing as the service sends it and takes it back. It is open: members that nobody here knows
 * go back as they came. A member that is left out says something else than one that is null.
 */
export interface ListingDocument {
  /** A listing that was never saved has none. */
  id?: number;
  statusCode?: string;
  typeCode?: string;
  subTypeCode?: string | null;
  agent?: { id: number | string; name: string };
  property?: {
    /** Null for a project that the agent has entered by hand. */
    id?: number | null;
    name?: string;
    typeCode?: string | string[];
    typeGroup?: string;
    typeText?: string;
    tenureCode?: string;
    developerName?: string;
    floors?: number | string;
    [member: string]: unknown;
  };
  location?: {
    id?: number | null;
    name?: string;
    latitude?: number;
    longitude?: number;
    postalCode?: string;
    hdbEstateCode?: string;
    streetName1?: string;
    streetNumber?: string;
    fullAddress?: string;
    /** The floor, a hyphen and the number of the unit. */
    unit?: string;
    maskLocation?: boolean;
    [member: string]: unknown;
  };
  propertyUnit?: {
    floorPosition?: number | string;
    tenureCode?: string;
    ceilingHeight?: unknown;
    features?: { code: string }[];
    [member: string]: unknown;
  };
  price?: {
    value?: number;
    type?: { code?: string } | string;
    [member: string]: unknown;
  };
  sizes?: {
    bedrooms?: Count;
    bathrooms?: Count;
    floorArea?: Measure[];
    floorX?: Measure[];
    floorY?: Measure[];
    [member: string]: unknown;
  };
  dates?: { available?: Moment; expiry?: Moment; timezone?: string; [member: string]: unknown };
  titles?: { en?: string; th?: string };
  localizedTitle?: string;
  localizedHeadline?: string;
  titleType?: string | null;
  media?: ListingMedia;
  products?: { productType: string; isDisabled?: boolean; [member: string]: unknown }[];
  isCommercial?: boolean;
  [member: string]: unknown;
}
