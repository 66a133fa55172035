import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { BaseMapper } from '@vd/domain/listing/analytics/BaseMapper';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';

/** For media that the agent moves to another place in the listing. */
export class MediaAnalyticsMapper extends BaseMapper {
  map({ listing, mediaType }: { listing?: Pick<ManagedListing, 'id'>; mediaType: string }) {
    return { ListingId: listing?.id, ...eventPayLoad({ 'Media Type': mediaType }) };
  }
}
