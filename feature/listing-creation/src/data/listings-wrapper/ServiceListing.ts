import type { ListingStatus } from './codes';

type Nullable<T> = { [Key in keyof T]?: T[Key] | null };

/** A photo or plan, as the service lists it. */
export interface ServiceImage {
  id: number | string;
  /** The address with a place for the size: "${viewType}". */
  urlTemplate?: string;
  thumbnailUrl?: string;
  V150?: string;
  V550?: string;
  caption?: string | null;
  statusCode?: string;
  suspReason?: string | null;
  appealComment?: string | null;
  appealSent?: boolean;
  sortOrder?: number;
  rotationAngle?: number;
  savedRotationAngle?: number;
  isCover?: boolean;
}

/** A video or virtual tour: a file, or the embed code of a linked one. */
export interface ServiceVideo {
  id: number | string;
  url?: string;
  file?: string;
  embedHtml?: string;
  embed_html?: string;
  thumb?: string;
  thumbnailUrl?: string;
  converted?: string[];
  convertedVideoUrls?: string[];
  isConverted?: boolean;
  type?: string;
  width?: number;
  height?: number;
  caption?: string | null;
  statusCode?: string;
  suspReason?: string | null;
  appealComment?: string | null;
  appealSent?: boolean;
  sortOrder?: number;
  isCover?: boolean;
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
}

/** A headline or description for one brand and language. */
export interface ServiceText {
  text: string;
  locale: string | null;
  brand: string | null;
}

/** A listing as the listings-wrapper service returns it: as it was sent, with what it adds. */
export interface ServiceListing {
  id: number;
  version: number;
  statusCode: ListingStatus;
  media?: ServiceMedia;
  headlines?: ServiceText[];
  descriptions?: ServiceText[];
  lister?: {
    type: string;
    metaByType?: Partial<Record<string, Lister>>;
  };
}

interface Lister extends Nullable<{ name: string; license: string }> {
  contacts?: { type: string; value: string }[];
}
