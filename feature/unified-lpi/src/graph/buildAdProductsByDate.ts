import type { UtilizedCredit } from '@core/services/billing';
import { AD_PRODUCT_ACTION_MAPPING, type AdProductFlag } from '../constants';
import { dayKey, generateDateRange, normalizeDateKey } from '../dates';

export type AdProductsByDate = Partial<Record<string, Partial<Record<AdProductFlag, boolean>>>>;

interface Period {
  flag: AdProductFlag;
  start: string;
  end: string;
}

/** When a charged product ran. A repost lasts as long as the listing that it brought back. */
function periodOf({ action, chargedInfo = {}, lastUpdated }: UtilizedCredit, today: string) {
  const flag = AD_PRODUCT_ACTION_MAPPING[action];
  const isRepost = flag === 'repost';
  const start =
    (isRepost ? chargedInfo.listingStartDate : chargedInfo.productStartDate) ||
    chargedInfo.startDate ||
    lastUpdated;
  if (!flag || !start) return [];
  const end =
    (isRepost ? chargedInfo.listingEndDate : chargedInfo.productEndDate) ||
    chargedInfo.endDate ||
    start;
  const lastDay = normalizeDateKey(end);
  return { flag, start: normalizeDateKey(start), end: lastDay > today ? today : lastDay };
}

/** The ad products of each day up to today, from what was charged for them. */
export function buildAdProductsByDate(records: readonly UtilizedCredit[]) {
  const today = dayKey(Date.now());
  const periods: Period[] = records
    .flatMap((record) => periodOf(record, today))
    .sort((one, other) => one.start.localeCompare(other.start));

  const products: AdProductsByDate = {};
  const markedUntil: Partial<Record<AdProductFlag, string>> = {};
  for (const { flag, start, end } of periods) {
    // A product may be charged anew each day for a period that is long: no day is walked twice.
    const marked = markedUntil[flag] ?? '';
    const [, from = start] = [start, marked].sort();
    for (const day of generateDateRange(from, end)) {
      products[day] = { ...products[day], [flag]: true };
    }
    if (end > marked) markedUntil[flag] = end;
  }
  return products;
}
