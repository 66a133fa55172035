import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const AdsProductsOrigin = originOf('ad-products');

class AdsProductsApi extends HttpApi {}
injects(AdsProductsApi, [AdsProductsOrigin, HttpClient], 'Singleton');

interface Activation {
  userId: number | string;
  listingId: number | string;
  /** What the agent was told that it costs. */
  expectedCredit: number;
  /** Where in the app the agent asked for it. */
  origin: string;
}

/** The first version of activating and reposting a listing. */
export class ApiV1ListingResource {
  constructor(private readonly api: AdsProductsApi) {}

  activateListing(activation: Activation) {
    return this.api.post('api/v1/listing/activate', { json: activation }).json();
  }

  repostListing(activation: Activation) {
    return this.api.post('api/v1/listing/repost', { json: activation }).json();
  }
}
injects(ApiV1ListingResource, [AdsProductsApi], 'Singleton');
