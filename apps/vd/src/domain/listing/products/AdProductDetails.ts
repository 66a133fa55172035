import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { adProductsUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import type { AdProduct } from '../ad-products/AdProduct';

interface ProductsOfListing {
  listingId: number | string;
  products?: AdProduct[];
}

/** One product of one listing, as it is after the agent has changed it. */
export class AdProductDetails {
  data: Partial<AdProduct> = {};
  fetchInfo = new Progress();
  private readonly fetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, { data: observableRef }, { autoBind: true });
    forgetWithAgent(this, 'data');
  }

  get isLoadingSwitchButton() {
    return this.fetchInfo.loading;
  }

  async fetchAdProductDetail(
    listingId: number,
    productType: string,
    onSuccess?: () => void,
    onFailure?: () => void,
  ) {
    const isDone = await perform({
      task: 'fetching ad product details',
      progress: this.fetchInfo,
      fetches: this.fetches,
      send: () => this.askProduct(listingId, productType),
      show: (product) => {
        this.data = product;
      },
    });
    (isDone ? onSuccess : onFailure)?.();
  }

  /** A product as the service has it, whatever is on show. Rejects when nobody knows. */
  async askProduct(listingId: number, productType: string): Promise<Partial<AdProduct>> {
    const { agentId } = this.authStore;
    const reply = await NetworkService.get<ProductsOfListing[]>(
      '/listing',
      { data: { region: Config.COUNTRY, agentId, listingIds: listingId } },
      {},
      adProductsUrl(this.appStateStore.locale),
    );
    const listing = reply.find((one) => Number(one.listingId) === listingId);
    if (!listing) throw new Error('The reply lacks the listing.');
    return listing.products?.find((product) => product.productType === productType) ?? {};
  }
}
