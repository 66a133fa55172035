import { Platform } from '@vd/base/theme/Platform';
import type { Listings } from '../store/Listings';

/** Ends in a hyphen, as it stands before the phone in an origin. */
type Place = 'listing-management-' | 'listing-management-performance-' | '';

/** Where in the app a paid action was taken, as the services are told. */
export function getOrigin(
  { isDisplayedListingFromNotification }: Pick<Listings, 'isDisplayedListingFromNotification'>,
  place: Place = 'listing-management-',
  action: 'single' | 'auto' | 'bulk' = 'single',
) {
  const { platform } = Platform;
  return isDisplayedListingFromNotification
    ? `mobile-${platform}-notification-${action}`
    : `${place}mobile-${platform}-${action}`;
}
