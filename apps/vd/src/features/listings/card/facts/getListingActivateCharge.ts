import { Config } from '@core/env';
import { AD_PRODUCTS_CONFIG } from '@vd/features/ad-products/adProducts';
import { Countries } from '@vd/shell/constants/markets';
import { ProductTypes } from '@vd/shell/constants/productCodes';
import { type FormatMessage, localeSingularOrMultiple } from '@vd/shell/utilities/text';
import type { ManagedListing } from '../../model';
import { isDraft } from './listingStates';

/** What it costs to publish a listing, as "(5 credits)"; empty when it is free. */
export function getListingActivateCharge(listing: ManagedListing, formatMessage: FormatMessage) {
  // In Malaysia a past listing comes back by a repost.
  const isReposted = Config.COUNTRY === Countries.My && !isDraft(listing);
  const key = isReposted ? AD_PRODUCTS_CONFIG.my.repost.chargesKey : ProductTypes.Activate;
  const charge = listing.charges?.[key];
  if (!charge) return '';
  const unit = formatMessage({ id: localeSingularOrMultiple('listings.credits', charge) });
  return `(${charge} ${unit})`;
}
