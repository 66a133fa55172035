import type { ManagedListing } from '@vd/features/listings/model/ManagedListing';
import { BaseMapper } from './BaseMapper';
import { eventPayLoad } from './eventPayLoad';

/** For media that the agent moves to another place in the listing. */
export class MediaAnalyticsMapper extends BaseMapper {
  map({ listing, mediaType }: { listing?: Pick<ManagedListing, 'id'>; mediaType: string }) {
    return { ListingId: listing?.id, ...eventPayLoad({ 'Media Type': mediaType }) };
  }
}
