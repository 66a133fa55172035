import { injects } from '@core/injection';
import { DeskoraResource } from '../listings-wrapper/DeskoraResource';

/** Posts listings. */
export class ListingPublishingRepository {
  constructor(private readonly api: DeskoraResource) {}

  publishListing(listingId: number | string, publishes: unknown) {
    return this.api.publishListing(listingId, publishes);
  }
}
injects(ListingPublishingRepository, [DeskoraResource], 'Singleton');
