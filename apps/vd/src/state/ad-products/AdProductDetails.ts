import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import type { AdProduct } from '@vd/features/listings/model';
import { adProductsUrl } from '@vd/shell/endpoints';
import { NetworkService } from '@vd/shell/network';
import { makeAutoObservable, observableRef } from 'mobx';
import type { AppState } from '../AppState';
import { forgetWithAgent, Progress, perform } from '../requests';
import type { Auth } from '../session/Auth';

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
      send: async () => {
        const reply = await NetworkService.get<ProductsOfListing[]>(
          '/listing',
          {
            data: {
              region: Config.COUNTRY,
              agentId: this.authStore.agentId,
              listingIds: listingId,
            },
          },
          {},
          adProductsUrl(this.appStateStore.locale),
        );
        const listing = reply.find((one) => Number(one.listingId) === listingId);
        if (!listing) throw new Error('The reply lacks the listing.');
        return listing.products?.find((product) => product.productType === productType) ?? {};
      },
      show: (product) => {
        this.data = product;
      },
    });
    (isDone ? onSuccess : onFailure)?.();
  }
}
