import { localDay, startOfMonth, utcDay } from './calendarDays';

export type DateLimits = {
  /** The first and the last day that may be picked, as the device sees them. */
  minDate?: Date;
  maxDate?: Date;
  /** Days in UTC, as the services write them. */
  disabledDates?: Date[];
};

/** Whether a month or a year, given by its first and last day, holds no day that may be picked. */
const isPeriodDisabled = (first: Date, last: Date, { minDate, maxDate }: DateLimits) =>
  (minDate !== undefined && localDay(last) < localDay(minDate)) ||
  (maxDate !== undefined && localDay(first) > localDay(maxDate));

export const isDateDisabled = (date: Date, limits: DateLimits) =>
  isPeriodDisabled(date, date, limits) ||
  (limits.disabledDates ?? []).some((disabled) => utcDay(disabled) === localDay(date));

export function isMonthDisabled(month: Date, limits: DateLimits) {
  const lastDay = new Date(month.getFullYear(), month.getMonth() + 1, 0);
  return isPeriodDisabled(startOfMonth(month), lastDay, limits);
}

export const isYearDisabled = (year: number, limits: DateLimits) =>
  isPeriodDisabled(new Date(year, 0, 1), new Date(year, 11, 31), limits);

/** A date's month, or the nearest in which a day may be picked. */
export function nearestMonth(date: Date, { minDate, maxDate }: DateLimits) {
  const month = startOfMonth(date);
  if (maxDate && month > maxDate) return startOfMonth(maxDate);
  return minDate && month < startOfMonth(minDate) ? startOfMonth(minDate) : month;
}
