import { formatDateToDayMonth } from '@vd/shell/utilities/dates';
import type { FormatMessage } from '@vd/shell/utilities/text';
import { PriceChangeEnum } from '../../model/notificationCodes';
import type { WatchlistNotification } from '../../model/WatchlistNotification';

/** Says why a watchlist names a listing, and since when. */
export function getBadgeConfig(
  formatMessage: FormatMessage,
  { createdAt, priceChange }: Pick<WatchlistNotification, 'createdAt' | 'priceChange'>,
) {
  const date = `(${formatDateToDayMonth(createdAt)})`;
  if (priceChange) {
    const color = priceChange.type === PriceChangeEnum.Increase ? 'green' : 'red';
    const price = formatMessage({ id: 'listings.price' });
    return { text: `${price} : ${priceChange.text} ${date}`, color } as const;
  }
  const isNew = formatMessage({ id: 'trendwell.watchlist_notifications.new_addition' });
  return { text: `${isNew} ${date}`, color: 'neutral' } as const;
}
