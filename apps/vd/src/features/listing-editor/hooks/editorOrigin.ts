import { Platform } from '@vd/base/theme/Platform';
import { getOrigin } from '@vd/domain/listing/facts/getOrigin';
import type { Listings } from '@vd/domain/listing/store/Listings';

/** Where a listing is published or reposted from, as the services are told. */
export const editorOrigin = (listings: Pick<Listings, 'isDisplayedListingFromNotification'>) =>
  listings.isDisplayedListingFromNotification
    ? getOrigin(listings)
    : `listing-creation-mobile-${Platform.platform}`;
