import { formatNumber } from '@core/i18n/format';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { NUMBER_OF_LISTINGS_FOR_BROAD_CRITERIA } from './getIsBroadSearchCriteria';

/** What an agent should know of the criteria of a watchlist, if anything. */
export function getNotificationAlertData(
  formatMessage: FormatMessage,
  isBroad: boolean,
  isInfo: boolean,
) {
  if (!isBroad && !isInfo) return undefined;
  const alert = isBroad ? 'broad_criteria' : 'info_alert';
  const count = formatNumber(NUMBER_OF_LISTINGS_FOR_BROAD_CRITERIA);
  return {
    title: formatMessage({ id: `trendwell.${alert}_title` }, { count }),
    caption: formatMessage({ id: `trendwell.${alert}_caption` }),
  };
}
