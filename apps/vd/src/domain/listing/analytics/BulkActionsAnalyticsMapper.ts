import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { BaseMapper } from './BaseMapper';

interface BulkAction {
  listingIds?: number[];
  creditsNeeded?: number;
  creditsAvailable?: number;
  creditsConsumed?: number;
  successListingIds?: number[];
  failedListingIds?: number[];
  /** Counts also where the ids are not known. */
  numberOfListings?: number;
}

export class BulkActionsAnalyticsMapper extends BaseMapper {
  map(action: BulkAction) {
    const { listingIds, successListingIds, failedListingIds } = action;
    return eventPayLoad({
      ...this.origin,
      ListingId: listingIds,
      'Number of Listings': action.numberOfListings || listingIds?.length,
      'Credits Needed': action.creditsNeeded || undefined,
      'Credits Available': action.creditsAvailable || undefined,
      'Credits Consumed': action.creditsConsumed || undefined,
      SuccessfulListingIds: successListingIds,
      'Number of Listings Successful': successListingIds?.length,
      FailedListingIds: failedListingIds,
      'Number of Listings Failed': failedListingIds?.length,
    });
  }
}
