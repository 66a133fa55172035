import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { creditText } from '@vd/base/utilities/text/creditText';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { isDraft } from '@vd/domain/listing/facts/listingStates';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getRepostCharge } from '@vd/domain/listing/products/prices';

/** What it costs to publish a listing, as "(5 credits)"; empty when it is free. */
export function getListingActivateCharge(listing: ManagedListing, formatMessage: FormatMessage) {
  // In Malaysia a past listing comes back by a repost.
  const isReposted = Config.COUNTRY === Countries.My && !isDraft(listing);
  const charge = isReposted ? getRepostCharge(listing) : listing.charges?.activate;
  return charge ? `(${creditText(charge, formatMessage)})` : '';
}
