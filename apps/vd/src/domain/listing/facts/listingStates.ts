import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import type { ManagedListing } from '../ManagedListing';

type Listing = Pick<ManagedListing, 'statusCode'>;

export const isActive = ({ statusCode }: Listing) => statusCode === ListingStatusCodes.Active;
export const isDraft = ({ statusCode }: Listing) => statusCode === ListingStatusCodes.Draft;

/** No longer live, for whatever reason. */
export const isPast = (listing: Listing) =>
  !!listing.statusCode && !isActive(listing) && !isDraft(listing);
