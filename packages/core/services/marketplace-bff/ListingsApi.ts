/*
 * Reads an agent's listings, and the map markers that group them, from the marketplace backend,
 * and replaces the highlighted ones. Each method turns its arguments into a query or a JSON body
 * and hands on the parsed answer as it came, envelope included.
 */
import { pathOf, type SearchParams } from '@core/http';
import { injects } from '@core/injection';
import type { AgentProfileEntity } from '@core/local-database';
import { MarketplaceBffApi, marketplace } from './MarketplaceBffApi';

/** A listing as a card shows it. */
export type ListingCard = NonNullable<AgentProfileEntity['highlightedListings']>[number];

export interface ActiveListings {
  data: { salelistings?: ListingCard[]; rentlistings?: ListingCard[] };
}

/** One marker on the map. */
export interface ListingCluster {
  lat: number;
  lng: number;
  noOfListings: number;
  /** Only where the marker stands for a single listing. */
  listingId?: number;
}

export interface ListingDetails {
  id: number;
  title?: { en?: string };
  price?: { formatted?: string };
  unitDetails?: { configuration?: string };
  media?: { cover?: { urlTemplate?: string }[] };
  project?: {
    metaByType?: { verified?: { property?: { subType?: { text?: string } } } };
  };
  location?: { address?: { formatted?: string } };
  urls?: unknown;
}

/** The listings that the public profile shows. */
export class ListingsApi {
  constructor(private readonly api: MarketplaceBffApi) {}

  getListingDetails({ listingId }: { listingId: string | number }) {
    // The locale is fixed, which fits the title type above: it knows an English text alone.
    const searchParams = { locale: 'en' };
    return this.api
      .get(pathOf`bff/agent/listings/${listingId}`, { searchParams })
      .json<{ data: ListingDetails }>();
  }

  /**
   * The region is taken out here so that it does not travel in the query.
   */
  getActiveListings({ region: _, ...query }: SearchParams) {
    // The caller's values are spread last and win over these defaults: { order: 'asc' } gives
    // order=asc and leaves sort=date.
    const searchParams = { marketplace, order: 'desc', sort: 'date', ...query };
    return this.api
      .get('bff/agent/agent-profile/active-listings', { searchParams })
      .json<ActiveListings>();
  }

  getActiveListingClusters({ region: _, ...query }: SearchParams) {
    const searchParams = { marketplace, ...query };
    return this.api
      .get('bff/agent/agent-profile/active-listing-clusters', { searchParams })
      .json<{ data?: ListingCluster[] }>();
  }

  /**
   * The body is the bare array of ids, such as [3, 1], in the caller's order and without an object
   * around it.
   */
  updateHighlightedListings({ listingIds }: { listingIds: (string | number)[] }) {
    return this.api
      .put('bff/agent/agent-profile/highlighted-listings/update', { json: listingIds })
      .json();
  }
}
injects(ListingsApi, [MarketplaceBffApi]);
