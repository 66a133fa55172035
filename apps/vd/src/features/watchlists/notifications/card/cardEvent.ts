import type { ShownNotification } from '../../model/WatchlistNotification';

/** What reports learn of a card. */
export const cardEvent = (
  watchlistId: string,
  { notificationId, type, listingDetails }: ShownNotification,
) => ({
  watchlist_id: watchlistId,
  notification_id: notificationId,
  notification_type: type,
  listing_id: listingDetails.listingId,
});
