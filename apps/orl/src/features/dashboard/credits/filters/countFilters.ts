import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import type { UsageFilters } from '../history/CreditUsage';

const isOtherDay = (date: string, usual: number) =>
  DateFormatter.formatDate(date) !== DateFormatter.formatDate(usual);

/** How many kinds of filters differ from what is shown without any. */
export const countFilters = (filters: UsageFilters) =>
  [
    !!filters.listingId,
    isOtherDay(filters.dateFrom, DateFormatter.oneMonthAgo()),
    isOtherDay(filters.dateTo, Date.now()),
    filters.activityGroupCodes.some((code) => code !== 0),
    filters.creditTypeCode !== 0,
  ].filter((isSet) => isSet).length;
