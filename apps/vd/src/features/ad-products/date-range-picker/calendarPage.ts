import type { Dayjs } from 'dayjs';

export const sameMonth = (one: Dayjs, other: Dayjs) => one.isSame(other, 'month');

export const isSameDay = (one: Dayjs, other: Dayjs) => one.isSame(other, 'day');

/** The days of a month, with those of its neighbours that fill its first and last week. */
export function daysOnPage(month: Dayjs) {
  const before = month.startOf('month').day();
  const after = 6 - month.endOf('month').day();
  const first = month.startOf('month').subtract(before, 'day');
  return Array.from({ length: before + month.daysInMonth() + after }, (_, index) =>
    first.add(index, 'day'),
  );
}
