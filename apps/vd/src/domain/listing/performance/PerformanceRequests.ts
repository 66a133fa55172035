import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { agentInsightsUrl, listingVandostateApi } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import type { Auth } from '@vd/domain/session/Auth';
import type { PerformanceOverview, PriceInsights } from './PerformanceReplies';

/** A listing as the listing service keeps it. Most of it only passes through. */
export interface EditedListing {
  id: number;
  price?: { value?: number; [field: string]: unknown };
  [field: string]: unknown;
}

export interface PriceInsightsQuery {
  listingId: number | string;
  includePSFData?: boolean;
  /** In days. */
  dateRange?: number;
}

/**
 * What the store of a listing's performance asks of the services. It keeps nothing, and rejects with their
 * failures.
 */
export class PerformanceRequests {
  constructor(
    private readonly appStateStore: AppState,
    private readonly authStore: Auth,
  ) {}

  overview(listingId: string, params: object) {
    const query = {
      region: Config.COUNTRY,
      locale: this.appStateStore.locale,
      listing_id: listingId,
      agent_id: this.authStore.agentId,
      include_timeseries: true,
      include_listing_boost_package: true,
      ...params,
    };
    return this.askInsights<{ overview: Partial<PerformanceOverview> }>(
      '/listing-performance/overview',
      query,
      'v2',
    );
  }

  priceUpdates(listingId: string, params: object) {
    const { agentId } = this.authStore;
    const query = { country: Config.COUNTRY, agentId, listingId, ...params };
    return this.askInsights<{ priceUpdateDates?: string[] }>('/listing-updates', query);
  }

  priceInsights({ listingId, includePSFData = false, dateRange = 60 }: PriceInsightsQuery) {
    const query = { listingId, country: Config.COUNTRY, dateRange, includePSFData };
    return this.askInsights<PriceInsights | undefined>('/listing-insights/similar-listings', query);
  }

  listing(id: number) {
    return NetworkService.get<EditedListing | undefined>(
      this.listingPath(id),
      {},
      // All of it goes back with the new price.
      { keepsNulls: true },
      listingVandostateApi(this.appStateStore.locale),
    );
  }

  changePrice(id: number, listing: EditedListing, value: number, editorId: number) {
    return NetworkService.put(
      this.listingPath(id),
      { data: { ...listing, price: { ...listing.price, value } } },
      { headers: { 'x-logger-edited-by': `${editorId}`, 'Content-Type': 'application/json' } },
      listingVandostateApi(this.appStateStore.locale),
    );
  }

  private listingPath(listingId: number) {
    const { agentId } = this.authStore;
    return `${pathOf`/listings/${listingId}`}?region=${Config.COUNTRY}&agentId=${agentId}`;
  }

  private askInsights<Reply>(path: string, data: object, version = 'v1') {
    const url = agentInsightsUrl(this.appStateStore.locale);
    return NetworkService.get<Reply>(path, { data }, {}, url, version);
  }
}

/** The service names the lowest price in its words, as in "at least 4,000". */
export function lowestPriceIn(failure: unknown) {
  const { errors } = Object(Object(Object(failure).response).data);
  const [message] = [Object(errors).price].flat();
  return String(message).replaceAll(',', '').match(/\d+/)?.[0];
}
