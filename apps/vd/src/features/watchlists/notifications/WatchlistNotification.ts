/** A listing as the watchlist service describes it. */
export interface NotifiedListing {
  listingId: number;
  /** In the language of the app. */
  localizedTitle: string;
  typeCode?: string;
  typeText?: string;
  address?: string;
  price?: { pretty?: string };
  bedrooms?: number;
  bathrooms?: number;
  floorArea?: string;
  photo?: string;
  urls?: { listing?: { desktop?: string; mobile?: string } };
  agent: { id?: number; name?: string; mobile?: string; agencyName?: string };
}

/** A new listing that matches a watchlist, or a change of the price of one. */
export interface WatchlistNotification {
  notificationId: string;
  type: string;
  /** ISO 8601. */
  createdAt: string;
  priceChange?: { text: string; type: string };
  /** Missing once the listing is gone. */
  listingDetails?: NotifiedListing;
  /** When the agent last got in touch with the lister about it; ISO 8601. */
  cobrokeEnquiryDate?: string | null;
}

export type ShownNotification = WatchlistNotification & { listingDetails: NotifiedListing };

export const hasListing = (one: WatchlistNotification): one is ShownNotification =>
  !!one.listingDetails;

/** The service may know nothing of the agent: then there is nobody to call. */
export const readNotification = ({
  listingDetails,
  ...one
}: ShownNotification): ShownNotification => ({
  ...one,
  listingDetails: {
    ...listingDetails,
    listingId: Number(listingDetails.listingId),
    agent: listingDetails.agent ?? {},
  },
});
