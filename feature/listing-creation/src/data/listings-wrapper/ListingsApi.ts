import { type HttpOptions, pathOf } from '@core/http';
import { injects } from '@core/injection';
import { WrapperListingsApi } from '@core/services/listings-wrapper';
import type { CreditSummaryCurrencyTypeCode, Marketplace } from './codes';
import type { OfferingProduct } from './OfferingProduct';
import type { ServiceListing } from './ServiceListing';

export interface CreditSummary {
  data: {
    currencyTypeCode: CreditSummaryCurrencyTypeCode;
    brand: Marketplace;
    remaining: number;
  }[];
}

/** The listings of the listings-wrapper service. */
export class ListingsApi {
  constructor(private readonly api: WrapperListingsApi) {}

  getListing(listingId: number | string, options?: Pick<HttpOptions, 'timeout'>) {
    return this.api.get(pathOf`v1/listings/${listingId}`, options).json<ServiceListing>();
  }

  /** Answers with the id of the new listing. */
  async createListing(payload: unknown) {
    const answer = await this.api.post('v1/listings', { json: payload }).json<{ id?: number }>();
    return answer?.id;
  }

  updateListing(listingId: number | string, payload: unknown) {
    return this.api.patch(pathOf`v1/listings/${listingId}`, { json: payload }).json();
  }

  async getListingPrices(listingId: number | string, groupTypeCodes: string) {
    const searchParams = { listingId, groupTypeCodes, t: Date.now() };
    return this.api
      .get('v1/ads-products/offerings', { searchParams })
      .json<{ products: OfferingProduct[] }>();
  }

  getCreditSummary(searchParams: { includeConversion?: boolean } = {}) {
    return this.api.get('v2/ads-products/credit-summary', { searchParams }).json<CreditSummary>();
  }
}
injects(ListingsApi, [WrapperListingsApi], 'Singleton');
