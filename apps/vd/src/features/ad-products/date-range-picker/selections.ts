import {
  DATE_RANGE_PICKER_HEADER_DATE_FORMAT,
  DATE_SELECTION_FORMAT,
} from '@vd/base/utilities/dates/dateRangePicker';
import dayjs, { type Dayjs } from 'dayjs';

export interface DayMark {
  isStartingDay: boolean;
  isEndingDay: boolean;
}

/** The consecutive days of one range, by "YYYY-MM-DD". Empty while nothing is selected. */
export type Selections = ReadonlyMap<string, DayMark>;

export interface DateRange {
  start: Dayjs;
  end: Dayjs;
}

export const dayKey = (day: Dayjs) => day.format(DATE_SELECTION_FORMAT);

/** Every day from the first to the last, whatever their times. An end before its start selects none. */
export function createSelections(start: Dayjs, end = start): Selections {
  const first = start.startOf('day');
  const length = end.startOf('day').diff(first, 'day') + 1;
  return new Map(
    Array.from({ length: Math.max(length, 0) }, (_, index) => [
      dayKey(first.add(index, 'day')),
      { isStartingDay: index === 0, isEndingDay: index === length - 1 },
    ]),
  );
}

/** The first and the last day of a selection, each at its start. */
function endsOf(selections: Selections) {
  const days = [...selections.keys()];
  const [first, last] = [days[0], days.at(-1)];
  return first && last ? { first: dayjs(first), last: dayjs(last) } : undefined;
}

/** The selection after a press: a day after the first ends the range, any other begins a new one. */
export function selectDay(selections: Selections, day: Dayjs, isStartFixed = false) {
  const first = endsOf(selections)?.first ?? dayjs();
  const endsRange = selections.size < 2 && !day.isBefore(first, 'day');
  return isStartFixed || endsRange ? createSelections(first, day) : createSelections(day);
}

/** Keeps the time of a start that stays on its day. What starts today, starts now. */
export function rangeOf(selections: Selections, given?: Dayjs): DateRange | undefined {
  const ends = endsOf(selections);
  if (!ends) return undefined;
  const start = [given, dayjs()].find((moment) => moment?.isSame(ends.first, 'day')) ?? ends.first;
  return { start, end: ends.last.endOf('day') };
}

/** The key of the last selected day on which something takes place that does so every few days. */
export function lastRecurrence(selections: Selections, interval: number) {
  const days = [...selections.keys()];
  const last = days.length - 1;
  return days[last - (last % interval)];
}

/** "03 Feb - 14 Feb", or nothing. */
export function getDurationText(selections: Selections) {
  const ends = endsOf(selections);
  if (!ends) return '';
  return [ends.first, ends.last]
    .map((day) => day.format(DATE_RANGE_PICKER_HEADER_DATE_FORMAT))
    .join(' - ');
}
