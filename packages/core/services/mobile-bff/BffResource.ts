/*
 * Reads listings, products, media and the user from the mobile backend, and sends it crops and
 * embed code to check. Each method maps its arguments to one request through BffApi and hands on
 * the parsed answer unchanged. The types describe just the parts of the answers that are declared
 * here, and their optional members have to be checked before use.
 */
import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { type FilePart, formOf } from '../form';
import { BffApi } from './BffApi';

export interface ProductEligibility {
  /** "zippon" is the listing boost. */
  product: string;
  eligible: boolean;
}

export interface ManagedListing {
  id: number;
  listingTypeCode?: string;
  typeCode?: string;
  dates?: { lastPosted?: { unix: number } };
}

interface TextByLocale {
  /**
   * A locale can be absent, or present with null; a reader has to expect both.
   */
  [locale: string]: string | null | undefined;
}

/** A listing as every brand and market has it. Any member may be missing. */
export interface UnifiedListing {
  title?: TextByLocale;
  headlines?: { locale: string; text: string }[];
  media?: { cover?: { urlTemplate?: string }[] };
  /**
   * The longitude is called lon here, but lng in the clusters of ListingsApi, so a point cannot be
   * passed from one to the other as it is.
   */
  location?: { address?: { formatted?: string }; point?: { lat: number; lon: number } };
  unitDetails?: {
    configuration?: Partial<Record<'bedrooms' | 'bathrooms' | 'extrarooms', { value?: number }>>;
    dimensions?: { floor?: { size?: { formatted?: string }[] } };
    parkingSpots?: number;
  };
  project?: {
    metaByType?: { verified?: { id?: number; property?: { type?: { text?: string } } } };
  };
  listingType?: { text?: string };
  price?: { formatted?: string | null; min?: number | null };
  /** In seconds. */
  dates?: Partial<Record<'firstPosted' | 'expiry', { timestamp?: number }>>;
  urls?: { listing?: { desktopByLocales?: TextByLocale; mobile?: string } };
}

export interface MediaAddress {
  url?: string;
  thumbnailUrl?: string;
}

/** The backend that serves most screens. */
export class BffResource {
  constructor(private readonly api: BffApi) {}

  fetchProducts({ agentId, listingId }: { agentId: string; listingId: string }) {
    // The service expects names with underscores, so the arguments are renamed here.
    const searchParams = { agent_id: agentId, listing_id: listingId };
    return this.api.get('v1/products', { searchParams }).json<ProductEligibility[]>();
  }

  fetchListingManagement(listingId: string | number) {
    // pathOf encodes the value that it is given: an id of a/..?b becomes a%2F..%3Fb and stays one
    // segment of the path.
    return this.api.get(pathOf`v1/listingManagement/${listingId}`).json<ManagedListing>();
  }

  /** The drafts that the agent has made last, the newest first. */
  fetchNewestDrafts(limit: number) {
    // Sorting by creation date in descending order comes with the limit, so a limit of 3 asks for
    // the three latest drafts and not just any three.
    const searchParams = { status_code: 'DRAFT', sort: 'created_date', order: 'desc', limit };
    return this.api
      .get('v1/listingManagement', { searchParams })
      .json<{ listings?: ManagedListing[] }>();
  }

  fetchUnifiedListingManagement(listingId: number, brand: string) {
    const searchParams = { brand };
    return this.api.get(pathOf`v5/listings/${listingId}`, { searchParams }).json<UnifiedListing>();
  }

  /**
   * Same request as validateLinkedMedia, for callers that hold the bare HTML string.
   */
  validateEmbedMediaURL(html: string) {
    return this.validateLinkedMedia({ html });
  }

  validateLinkedMedia(body: { html: string }) {
    return this.api.post('v1/linked-media/validate', { json: body }).json<{ isValid: boolean }>();
  }

  getUserData() {
    return this.api.get('users/me').json<{ umstid?: string }>();
  }

  /**
   * The answer is a list, even though one id is asked for, and either address in an entry may be
   * missing.
   */
  getMediaById(mediaId: string | number) {
    return this.api.get(pathOf`v1/media/${mediaId}`).json<MediaAddress[]>();
  }

  async cropMedia(
    mediaId: string | number,
    { modifiedFile, agentId }: { modifiedFile: FilePart; agentId: number },
  ) {
    // The order of the keys is the order of the form's fields, and the numeric agentId is sent as
    // text, 7 as "7".
    const body = await formOf({ modifiedFile, agentId });
    return this.api.post(pathOf`v1/media/crop/${mediaId}`, { body }).json();
  }
}
injects(BffResource, [BffApi], 'Singleton');
