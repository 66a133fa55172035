import type { ValueOf } from '@vd/base/constants/ValueOf';
import dayjs from 'dayjs';

/** The periods one can choose from, by the words in which they are offered. */
export const DateRange = {
  Past3Months: '3 months',
  Past6Months: '6 months',
  Past1Year: '1 year',
  Past3Years: '3 years',
  Past5Years: '5 years',
} as const;
export type DateRange = ValueOf<typeof DateRange>;

const months: Record<DateRange, number> = {
  [DateRange.Past3Months]: 3,
  [DateRange.Past6Months]: 6,
  [DateRange.Past1Year]: 12,
  [DateRange.Past3Years]: 36,
  [DateRange.Past5Years]: 60,
};

/** The first and the last day of a period that ends today, as contract dates are written. */
export function DateRangeFilter(range: DateRange) {
  const today = dayjs();
  const write = (day: dayjs.Dayjs) => day.format('YYYY-MM-DD');
  return { gte: write(today.subtract(months[range], 'month')), lte: write(today) };
}
