import { formatSimpleDayMonth } from '@vd/base/utilities/dates/shortDates';
import dayjs from 'dayjs';

/** The figure of one day of a range, the first of which has the number 1. */
export interface DayEntry {
  daySequenceNumber: number;
  value: number | string;
}

/** A day, by its local midnight, and its figure. */
export type DayPoint = { dateTime: number; value: number };

/** One point for every day from `start` to `end`. */
export function generateChartData(
  start: string,
  end: string,
  entries: readonly DayEntry[] = [],
): DayPoint[] {
  const firstDay = dayjs(start);
  const days = Math.round(dayjs(end).diff(firstDay, 'day', true)) + 1;
  return Array.from({ length: days }, (_, index) => {
    const entry = entries.find(({ daySequenceNumber }) => daySequenceNumber === index + 1);
    return {
      dateTime: firstDay.add(index, 'day').valueOf(),
      value: Number(entry?.value ?? 0),
    };
  });
}

/** Rounder corners for the wider bars of fewer entries. */
export const calculateBarRadius = (entries: number) =>
  entries < 15 ? 4 : Math.max(4 - ((entries - 15) / 15) * 2, 0);

/** At most seven days, evenly spread, that are written on the axis. */
export function formattingCrossAxisTick(points: readonly DayPoint[]) {
  const size = Math.ceil(points.length / 7);
  return points.filter((_, index) => index % size === 0).map(({ dateTime }) => dateTime);
}

/** Round values from 0 to the highest or just above it, to read the bars by. */
export function getDependentAxisTicks(highest: number) {
  const size = Math.max(highest, 1) / 4;
  const magnitude = 10 ** Math.floor(Math.log10(size));
  const step = magnitude * ([1, 2, 5].find((factor) => factor * magnitude >= size) ?? 10);
  const count = Math.max(Math.ceil(highest / step), 1);
  return Array.from({ length: count + 1 }, (_, index) => index * step);
}

export const isToday = (time: number) => dayjs(time).isSame(dayjs(), 'day');

export const crossAxisTickFormate = formatSimpleDayMonth;

export const dependentAxisTickFormate = String;
