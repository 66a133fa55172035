import { getOrigin } from '@vd/features/listings/card/actions/getOrigin';
import type { Listings } from '@vd/features/listings/stores';
import { Platform } from '@vd/shell/theme';

/** Where a listing is published or reposted from, as the services are told. */
export const editorOrigin = (listings: Pick<Listings, 'isDisplayedListingFromNotification'>) =>
  listings.isDisplayedListingFromNotification
    ? getOrigin(listings)
    : `listing-creation-mobile-${Platform.platform}`;
