import { Config } from '@core/env';
import { pathOf } from '@core/http';
import type { ProductType } from '@vd/base/constants/productCodes';
import { adProductsUrl, agentListingUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { perform } from '@vd/domain/requests/perform';
import { type Order, performOnce } from '@vd/domain/requests/performOnce';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable } from 'mobx';
import { isProductActive } from '../facts/findProduct';
import type { ManagedListing } from '../ManagedListing';
import type { AdProductDetails } from '../products/AdProductDetails';
import type { Listings } from './Listings';

interface Renewal {
  listingId: number;
  productType: ProductType;
  actionAdProduct: 'enableAuto' | 'disableAuto';
  /** Where in the app the agent was. */
  origin: string;
  /** Gets the key of the text that says what has happened, unless the service has refused. */
  failureCallback?: (reason?: string) => void;
}

interface Booking extends Omit<Renewal, 'actionAdProduct'> {
  /** The credits that the agent has seen. At another price the service refuses. */
  charge: number;
  /** Renews itself every week. */
  isAuto: boolean;
  successCallback?: () => void;
}

interface ListingCharges {
  listingId: number;
  charges: ManagedListing['charges'];
}

/** Books paid products for listings, and keeps the prices that their cards show up to date. */
export class ListingPrices {
  private running = 0;
  private readonly bookings = new Map<string, ReturnType<ListingPrices['change']>>();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
    private readonly listings: Listings,
    private readonly adProductDetails: AdProductDetails,
  ) {
    makeAutoObservable<this, 'bookings'>(this, { bookings: false }, { autoBind: true });
  }

  get fetchInfo() {
    return { isLoading: this.running > 0 };
  }

  async prices(listingId: number) {
    await this.whileLoading(
      perform({
        task: 'fetching listing prices',
        send: () =>
          NetworkService.get<{ result?: ListingCharges[] }>(
            `/${Config.COUNTRY}/listingPrices`,
            { data: { listingIds: listingId } },
            {},
            agentListingUrl(this.appStateStore.locale),
          ),
        show: ({ result = [] }) => {
          const charges = result.find((one) => Number(one.listingId) === listingId)?.charges;
          const listing = this.listings.getListingById(listingId);
          if (charges && listing) this.listings.updateListing(listing, false, { charges });
        },
      }),
    );
  }

  /** Tells whether the product is booked. A booking that still runs is not sent again. */
  async activateAdProduct({ successCallback, failureCallback, ...booking }: Booking) {
    const key = `${booking.listingId} ${booking.productType}`;
    const sent = this.bookings.get(key) ?? this.whileLoading(this.book(booking));
    this.bookings.set(key, sent);
    const { isDone, reason } = await sent;
    this.bookings.delete(key);
    if (isDone) successCallback?.();
    else failureCallback?.(reason);
    return isDone;
  }

  /** Tells whether the product now renews itself, or no longer, as was asked. */
  async toggleAutoRenewal({
    listingId,
    productType,
    actionAdProduct,
    origin,
    failureCallback,
  }: Renewal) {
    const isAutoWanted = actionAdProduct === 'enableAuto';
    const { isDone, reason } = await this.whileLoading(
      this.change(
        'changing auto renewal',
        pathOf`/listing/${listingId}/product/${productType}/renewal`,
        { action: actionAdProduct, userId: this.authStore.agentId, origin },
        async () => {
          const { isActive, isAuto } = await this.adProductDetails.askProduct(
            listingId,
            productType,
          );
          return !!isActive && !!isAuto === isAutoWanted;
        },
        'done',
      ),
    );
    if (!isDone) failureCallback?.(reason);
    return isDone;
  }

  private book({ listingId, productType, charge, isAuto, origin }: Booking) {
    const before = this.listings.getListingById(listingId);
    const wasActive = !!before && isProductActive(before, productType);
    return this.change(
      'activating ad product',
      pathOf`/listing/${listingId}/product/${productType}/activate`,
      { expectedCredit: charge, isAuto, userId: this.authStore.agentId, origin },
      wasActive
        ? undefined // it runs either way
        : async () => !!(await this.adProductDetails.askProduct(listingId, productType)).isActive,
      'active',
    );
  }

  private async change(
    task: string,
    path: string,
    data: object,
    wasDone: Order<unknown>['wasDone'],
    whenThere: Order<unknown>['whenThere'],
  ): Promise<{ isDone: boolean; reason?: string }> {
    const settlement = await performOnce({
      task,
      wasDone,
      whenThere,
      isAgreed: ({ status }) => status === 0,
      send: () =>
        NetworkService.post<{ status: number }>(
          `${path}?region=${Config.COUNTRY}`,
          { data },
          { headers: { 'Content-Type': 'application/json' } },
          adProductsUrl(this.appStateStore.locale),
        ),
    });
    return settlement?.outcome === 'done'
      ? { isDone: true }
      : { isDone: false, reason: settlement?.reason };
  }

  /** Several may run at once. */
  private async whileLoading<Result>(request: Promise<Result>) {
    this.running += 1;
    const result = await request;
    this.running -= 1;
    return result;
  }
}
