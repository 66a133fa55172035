import { Config } from '@core/env';
import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { Countries } from '@vd/base/constants/markets';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { ManagedListing } from '../ManagedListing';
import { getRepostCharge } from './prices';

/** Why a listing was not posted, by the service's code; with other words for a paid repost. */
const texts = new Map<number | undefined, [text: string, paidText?: string]>([
  [10002, ['ad_product.repost_error_no_credits']],
  [10005, ['ad_product.repost_error_limit_reached']],
  [
    10006,
    ['ad_product.repost_error_reposted_recently', 'ad_product.paid_repost_error_reposted_recently'],
  ],
  [10008, ['ad_product.repost_error_not_allowed', 'ad_product.paid_repost_error_not_allowed']],
  [10012, ['listing.missing_required_feld']],
  [
    4005,
    ['ad_product.repost_error_credits_missmatch', 'ad_product.paid_repost_error_credits_missmatch'],
  ],
]);
const otherPrice = 4005;

/** `otherwise` is the key of the text for a code that has none. */
export function getRepostErrorCodesToDescription(
  code: number | undefined,
  formatMessage: FormatMessage,
  listing?: ManagedListing,
  otherwise = 'generic.error.msg',
) {
  const isThai = Config.COUNTRY === Countries.Th;
  const isActive = listing?.statusCode === ListingStatusCodes.Active;
  if (isThai && code === otherPrice && !isActive) {
    return formatMessage({ id: 'ad_product.activate_error_credits_missmatch' });
  }
  const [text, paidText = text] = texts.get(code) ?? [otherwise];
  return formatMessage({ id: isThai && getRepostCharge(listing) > 0 ? paidText : text });
}
