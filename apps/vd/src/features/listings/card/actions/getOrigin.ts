import { Platform } from '@vd/shell/theme';
import type { Listings } from '../../stores';

/** Where in the app a paid action on one listing was taken, as the services are told. */
export const getOrigin = ({ isDisplayedListingFromNotification }: Listings) =>
  isDisplayedListingFromNotification
    ? `mobile-${Platform.platform}-notification-single`
    : `listing-management-mobile-${Platform.platform}-single`;
