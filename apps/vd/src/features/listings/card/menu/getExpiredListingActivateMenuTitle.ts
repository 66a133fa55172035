import { Config } from '@core/env';
import { AD_PRODUCTS_CONFIG } from '@vd/features/ad-products/adProducts';
import { Countries } from '@vd/shell/constants/markets';
import type { ManagedListing } from '../../model';
import { getIsResumeAction } from '../facts/getIsResumeAction';
import { isPast } from '../facts/listingStates';

/** The key of what brings a listing back that is neither live nor a draft. */
export function getExpiredListingActivateMenuTitle(listing: ManagedListing) {
  if (isPast(listing) && getIsResumeAction(listing.dates?.expiry?.unix)) return 'listings.resume';
  if (isPast(listing) && Config.COUNTRY === Countries.My) {
    return AD_PRODUCTS_CONFIG.my.repost.nameStrResId;
  }
  return 'listings.reactivate';
}
