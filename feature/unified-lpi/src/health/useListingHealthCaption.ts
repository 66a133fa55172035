import { useMemo } from 'react';
import { formatISODateForCurrentLocale, getRelativeTimeFromNow, lpiDateFormatType } from '../dates';

export const formatListingHealthDateRange = (startDate: string, endDate: string, locale: string) =>
  [startDate, endDate]
    .map((day) => formatISODateForCurrentLocale(day, lpiDateFormatType, locale))
    .join(' - ');

interface Input {
  locale: string;
  dateRange: { startDate?: string; endDate?: string };
  /** When the data was last refreshed; may be empty. */
  ingestedAt: string;
}

/** Which days a rating covers, and how new it is. */
export function useListingHealthCaption({ locale, dateRange, ingestedAt }: Input) {
  const { startDate, endDate } = dateRange;
  const dateRangeText =
    startDate && endDate ? formatListingHealthDateRange(startDate, endDate, locale) : '';
  const lastUpdatedText = ingestedAt ? getRelativeTimeFromNow(ingestedAt, locale) : '';
  return useMemo(() => ({ dateRangeText, lastUpdatedText }), [dateRangeText, lastUpdatedText]);
}
