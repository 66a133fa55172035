import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { getIsResumeAction } from '@vd/domain/listing/facts/getIsResumeAction';
import { isDraft, isPast } from '@vd/domain/listing/facts/listingStates';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { AD_PRODUCTS_CONFIG } from '@vd/domain/listing/products/productConfig';

/** The key of what puts a listing on the portal that is not live. */
export const getActivateTitle = (listing: ManagedListing) =>
  isDraft(listing) ? 'listings.activate' : getExpiredListingActivateMenuTitle(listing);

/** The key of what brings a listing back that is neither live nor a draft. */
function getExpiredListingActivateMenuTitle(listing: ManagedListing) {
  if (isPast(listing) && getIsResumeAction(listing.dates?.expiry?.unix)) return 'listings.resume';
  if (isPast(listing) && Config.COUNTRY === Countries.My) {
    return AD_PRODUCTS_CONFIG.my.repost.nameStrResId;
  }
  return 'listings.reactivate';
}
