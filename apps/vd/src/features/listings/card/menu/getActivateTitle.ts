import type { ManagedListing } from '../../model';
import { isDraft } from '../facts/listingStates';
import { getExpiredListingActivateMenuTitle } from './getExpiredListingActivateMenuTitle';

/** The key of what puts a listing on the portal that is not live. */
export const getActivateTitle = (listing: ManagedListing) =>
  isDraft(listing) ? 'listings.activate' : getExpiredListingActivateMenuTitle(listing);
