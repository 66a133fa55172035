import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { Newest } from '@core/lifecycle';
import { ProductTypes } from '@vd/base/constants/productCodes';
import {
  adProductsUrl,
  agentInsightsUrl,
  agentListingUrl,
  bffUrl,
  monetizationUrl,
} from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { strip } from '@vd/base/utilities/numbers';
import type { AppState } from '@vd/domain/AppState';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import type { ManagedListing } from '../ManagedListing';
import { constructListingDataBody } from './constructListingDataBody';
import { getCreditsRequired } from './prices';
import {
  type Eligibility,
  INITIAL_OVERLAY_STATE,
  INITIAL_UPSELL_CONTENT,
  MultiplierType,
  type ProductState,
  type UpsellContent,
} from './upsellConstants';

interface Insights {
  data: { multiplierType?: string; value?: number };
}
interface Prices {
  result?: Pick<ManagedListing, 'charges'>[];
}
interface CampaignConfig {
  defaults: { cpm?: number; priority: string; duration?: number };
}

/** A new listing is ranked a moment after it was posted. In milliseconds. */
const rankingTime = 2000;

const multiplierOf = ({ data }: Insights) => ({
  multiplierType: data.multiplierType || MultiplierType.Leads,
  value: strip(data.value ?? Number.NaN),
});

/** What an agent is offered for a listing that was just posted. */
export class UpsellService {
  upsellContent = INITIAL_UPSELL_CONTENT;
  /** The listing that it is for. */
  private offeredId?: number = undefined;
  /** How far the agent has come through the offers. */
  progressPercentage = 0;
  /** The products that the listing asked for last can have. */
  productInfo: Eligibility[] = [];
  fetchInfo = new Progress();
  fetchProductStatusInfo = new Progress();
  overlayState = INITIAL_OVERLAY_STATE;

  // How often the agent has pressed the paid choice, the free one, and the terms of a promotion.
  trackUpsellClick = 0;
  trackRegularClick = 0;
  trackPromoteInfoClick = 0;

  private readonly contentFetches = new Newest();
  private readonly eligibilityFetches = new Newest();
  private readonly statusFetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(
      this,
      { upsellContent: observableRef, productInfo: observableRef, overlayState: observableRef },
      { autoBind: true },
    );
  }

  async getUpsellContent({ listing }: { listing: ManagedListing }) {
    await perform({
      task: 'getUpsellContent',
      progress: this.fetchInfo,
      fetches: this.contentFetches,
      send: () => this.askContent(listing),
      show: (content) => {
        this.upsellContent = content;
        this.offeredId = listing.id;
      },
    });
  }

  /** Of Zippon, which may have changed since the offer was read. The next listing's offer stays as it is. */
  async renewPrice(listing: ManagedListing) {
    await perform({
      task: 'renewing the price of an offer',
      send: () => this.askPrice(listing),
      show: (adCreditPrice) => {
        if (listing.id !== this.offeredId) return;
        this.upsellContent = { ...this.upsellContent, adCreditPrice };
      },
    });
  }

  async fetchProductEligibility(listingId: string) {
    const { locale } = this.appStateStore;
    const data = {
      agent_id: this.authStore.agentId,
      listing_id: listingId,
      region: Config.COUNTRY,
      locale,
    };
    await perform({
      task: 'fetchProductEligibility',
      progress: this.fetchInfo,
      fetches: this.eligibilityFetches,
      send: () =>
        NetworkService.get<Eligibility[]>('/products', { data }, {}, bffUrl(locale), 'v1'),
      show: (products) => {
        this.productInfo = products ?? [];
      },
      fail: () => {
        this.productInfo = []; // those of another listing are no offer for this one
      },
    });
  }

  async fetchAdProductStatus({
    listingId,
    callback,
  }: {
    listingId: number;
    callback: (products: ProductState[]) => void;
  }) {
    await perform({
      task: 'fetchAdProductStatus',
      progress: this.fetchProductStatusInfo,
      fetches: this.statusFetches,
      send: async () => {
        const status = await this.askStatus(listingId);
        if (!status) throw new Error('The service knows no products of the listing.');
        return status.products ?? [];
      },
      show: callback,
    });
  }

  clearTrackingCounter() {
    this.trackUpsellClick = 0;
    this.trackRegularClick = 0;
  }

  clear() {
    this.contentFetches.forget();
    this.eligibilityFetches.forget();
    this.statusFetches.forget();
    this.upsellContent = INITIAL_UPSELL_CONTENT;
    this.offeredId = undefined;
    this.progressPercentage = 0;
    this.productInfo = [];
    this.fetchInfo = new Progress();
    this.fetchProductStatusInfo = new Progress();
    this.overlayState = INITIAL_OVERLAY_STATE;
    this.clearTrackingCounter();
    this.trackPromoteInfoClick = 0;
  }

  private async askContent(listing: ManagedListing): Promise<UpsellContent> {
    const { id } = listing;
    const [zippon, promoted, adCreditPrice, { defaults }, adProductStatus, listingRanking] =
      await Promise.all([
        this.askInsights(listing, 'ZIPPON'),
        this.askInsights(listing, 'PL'),
        this.askPrice(listing),
        NetworkService.get<CampaignConfig>(
          pathOf`/promote/${this.authStore.agentId}/campaignConfig`,
          { data: { region: Config.COUNTRY, listingId: id } },
          {},
          monetizationUrl(this.appStateStore.locale),
        ),
        this.askStatus(id),
        this.askRank(id),
      ]);
    return {
      listingRanking,
      zipponMultiplier: multiplierOf(zippon),
      promotedMultiplier: multiplierOf(promoted),
      adCreditPrice,
      promotedConfig: {
        budget: defaults.cpm ?? 0,
        priority: defaults.priority,
        duration: defaults.duration ?? 0,
      },
      adProductStatus,
    };
  }

  private async askPrice({ id, pricingInfo }: ManagedListing) {
    const { result } = await NetworkService.get<Prices>(
      `/${Config.COUNTRY}/listingPrices`,
      { data: { listingIds: id } },
      {},
      agentListingUrl(this.appStateStore.locale),
    );
    const listing = { charges: result?.[0]?.charges, pricingInfo };
    return getCreditsRequired(listing, { productType: ProductTypes.Zippon }) ?? 0;
  }

  private askInsights(listing: ManagedListing, upsellProduct: 'ZIPPON' | 'PL') {
    const listingData = { ...constructListingDataBody({ listing }), upsellProduct };
    return NetworkService.post<Insights>(
      `/upsell-agent-product/insights?region=${Config.COUNTRY}`,
      { data: { listingData } },
      { headers: { 'Content-Type': 'application/json' } },
      agentInsightsUrl(this.appStateStore.locale),
      '',
    );
  }

  private async askStatus(listingId: number) {
    const { locale } = this.appStateStore;
    const { agentId } = this.authStore;
    const [status] = await NetworkService.get<NonNullable<UpsellContent['adProductStatus']>[]>(
      '/listing/productStatus',
      { data: { locale, region: Config.COUNTRY, agentId, listingIds: listingId } },
      {},
      adProductsUrl(locale),
    );
    return status;
  }

  /** 0 when there is none. The offer does without it. */
  private async askRank(listingId: number) {
    await new Promise((resolve) => setTimeout(resolve, rankingTime));
    try {
      const { rank } = await NetworkService.get<{ rank?: number }>(
        pathOf`/listings/${listingId}/rank`,
        { data: { region: Config.COUNTRY } },
        {},
        bffUrl(this.appStateStore.locale),
        'v1',
      );
      return Math.max(0, rank ?? 0);
    } catch {
      return 0;
    }
  }
}
