import { injects } from '@core/injection';
import { success } from '@core/result';
import { BffResource } from '@core/services/mobile-bff';
import { ObservableUseCase } from '@core/usecase';
import { defer, map } from 'rxjs';
import {
  ListingStatus,
  type Marketplace,
  ProductGroupTypeCode,
} from '../../../data/listings-wrapper/codes';
import { DeskoraResource } from '../../../data/listings-wrapper/DeskoraResource';

interface Order {
  listingId: number;
  isUnifiedAdProductAppEnabled: boolean;
  /** The portals on which the listing was not online when it was ordered. */
  newPortals: readonly Marketplace[];
  /** In milliseconds. */
  sentAt: number;
}

/** The clock of the phone and that of the services may differ by so much. */
const clockDifference = 3 * 60_000;

/** Looks where a listing stands after an order whose answer got lost, and answers in its place. */
export class FindPostingUseCase extends ObservableUseCase<
  [Order],
  { results: { isSuccess: boolean }[] }
> {
  constructor(
    private readonly api: DeskoraResource,
    private readonly bff: BffResource,
  ) {
    super();
  }

  execute(order: Order) {
    const results = () =>
      order.newPortals.length > 0 ? this.publications(order) : this.reposts(order);
    return defer(results).pipe(map((found) => success({ results: found })));
  }

  onException() {}

  private async publications({ listingId, newPortals, isUnifiedAdProductAppEnabled }: Order) {
    const { products } = isUnifiedAdProductAppEnabled
      ? await this.api.getOfferingsV2(listingId, ProductGroupTypeCode.Activate)
      : await this.api.getOfferings(listingId);
    return newPortals.map((portal) => ({
      isSuccess: products.some(
        ({ brand, listingStatusCode }) =>
          brand === portal && listingStatusCode === ListingStatus.Active,
      ),
    }));
  }

  /** Where it is online already, only the time of its last posting tells. */
  private async reposts({ listingId, sentAt }: Order) {
    const { dates } = await this.bff.fetchListingManagement(listingId);
    const postedAt = (dates?.lastPosted?.unix ?? 0) * 1000;
    return [{ isSuccess: postedAt > sentAt - clockDifference }];
  }
}
injects(FindPostingUseCase, [DeskoraResource, BffResource]);
