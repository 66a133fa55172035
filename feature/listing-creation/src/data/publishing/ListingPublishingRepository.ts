import { injects } from '@core/injection';
import { DeskoraResource } from '../listings-wrapper/DeskoraResource';
import { ApiV1ListingResource } from './ApiV1ListingResource';

type ListingId = number | string;

/** Posts listings. What the services answer is for the caller to read. */
export class ListingPublishingRepository {
  constructor(
    private readonly adProducts: ApiV1ListingResource,
    private readonly api: DeskoraResource,
  ) {}

  activateListing(listingId: ListingId, userId: ListingId, expectedCredit: number, origin: string) {
    return this.adProducts.activateListing({ userId, listingId, expectedCredit, origin });
  }

  repostListing(listingId: ListingId, userId: ListingId, expectedCredit: number, origin: string) {
    return this.adProducts.repostListing({ userId, listingId, expectedCredit, origin });
  }

  publishListing(listingId: ListingId, publishes: unknown) {
    return this.api.publishListing(listingId, publishes);
  }

  publishListingV2(listingId: ListingId, body: object) {
    return this.api.publishListingV2(listingId, body);
  }

  repostListingV2(listingId: ListingId, body: object) {
    return this.api.repostListingV2(listingId, body);
  }

  reactivateListingV2(listingId: ListingId, body: object) {
    return this.api.reactivateListingV2(listingId, body);
  }
}
injects(ListingPublishingRepository, [ApiV1ListingResource, DeskoraResource], 'Singleton');
