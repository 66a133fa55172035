import type { LinkParameters } from '@vd/base/links/addresses';

const notificationTypes = ['all', 'listing_price_change', 'listing_addition'];

/** The notifications of a watchlist that a link asks for. */
export const mapWatchlistNotificationsFilters = ({ type = '' }: LinkParameters) => ({
  type: type.split(',').filter((item) => notificationTypes.includes(item)),
});
