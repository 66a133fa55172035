import { getDayNames } from '@core/i18n';
import type { BuyerSearchWindow } from '@core/services/agent-insights';

/** As "Tuesday, 20:00 - 22:00". The service names the day in English. */
export function formatItem({ dayOfWeek, startTime, endTime }: BuyerSearchWindow, locale: string) {
  const day = getDayNames(locale)[getDayNames('en').indexOf(dayOfWeek)] ?? dayOfWeek;
  return `${day}, ${[startTime, endTime].filter(Boolean).join(' - ')}`;
}
