import { pathOf } from '@core/http';
import type { NotificationType } from '../../model/notificationCodes';
import { portalHost } from '../../model/portalHost';
import type { Watchlist } from '../../model/Watchlist';

/** Where clients see what a watchlist has found. */
export const shareUrl = (
  locale: string,
  { watchlistId, selectionCriteria }: Watchlist,
  type: NotificationType,
) =>
  `${portalHost(locale, selectionCriteria?.market)}${pathOf`/trendwell/${watchlistId}`}?filter=${type}`;
