import { formatDay, formatMonth } from '@core/i18n/format';
import dayjs, { type ManipulateType } from 'dayjs';
import { TRNX_MIN_SEARCH_DATE } from './vocabulary/constants';
import { DateRangePreset } from './vocabulary/filterChoices';

/** A day of the phone's calendar, as "2030-12-31". */
const dayText = (day: dayjs.Dayjs) => day.format('YYYY-MM-DD');
const ago = (count: number, unit: ManipulateType) => dayText(dayjs().subtract(count, unit));

export type Period = [from: string, to: string];

export const formatDateRange = (from: string, to: string) =>
  `${formatDay(from)} - ${formatDay(to)}`;
/** The months of a period: "Jan - Mar 2027". */
export const formatMonths = (from: string, to: string) => {
  const [first, last] = [formatMonth(from), formatMonth(to)];
  if (first === last) return last;
  return `${dayjs(from).isSame(to, 'year') ? dayjs(from).format('MMM') : first} - ${last}`;
};
export const toDate = (date: string) => dayjs(date).toDate();
export const toDayText = (date: Date) => dayText(dayjs(date));

export const getDefaultDateFrom = () => ago(1, 'year');
export const getDefaultDateTo = () => dayText(dayjs());

/** The whole quarter of the calendar before the current one. */
export function getPreviousQuarterDates(): Period {
  const now = dayjs();
  const start = now.startOf('month').subtract((now.month() % 3) + 3, 'month');
  return [dayText(start), dayText(start.add(2, 'month').endOf('month'))];
}

/** Of a quarter that begins with a day. */
export const lastDayOfQuarter = (firstDay: string) =>
  dayText(dayjs(firstDay).add(2, 'month').endOf('month'));

/** Whether a period has begun this month: there can be hardly anything in it yet. */
export const hasJustBegun = (firstDay: string) => dayjs(firstDay).isSame(dayjs(), 'month');

export interface DateRangeConfig {
  /** Where "all time" begins, if not five years ago. */
  allTimeFrom?: string;
  fromMinDate: string;
  yearsMode: 'fluid' | 'decade';
  yearsNumber: number;
}

/** What the calendar offers: five years, or all that is recorded. */
export const getDateRangeConfig = (fullHistory: boolean): DateRangeConfig =>
  fullHistory
    ? {
        allTimeFrom: TRNX_MIN_SEARCH_DATE,
        fromMinDate: TRNX_MIN_SEARCH_DATE,
        yearsMode: 'fluid',
        // The list has as many years after this one as before it.
        yearsNumber: (dayjs().year() - dayjs(TRNX_MIN_SEARCH_DATE).year()) * 2,
      }
    : { fromMinDate: ago(5, 'year'), yearsMode: 'decade', yearsNumber: 10 };

const starts: Record<DateRangePreset, () => string> = {
  [DateRangePreset.AllTime]: () => ago(5, 'year'),
  [DateRangePreset.ThreeMonths]: () => ago(3, 'month'),
  [DateRangePreset.SixMonths]: () => ago(6, 'month'),
  [DateRangePreset.OneYear]: () => ago(1, 'year'),
  [DateRangePreset.TwoYears]: () => ago(2, 'year'),
};

export const getPresetDates = (preset: DateRangePreset, allTimeFrom?: string): Period => [
  (preset === DateRangePreset.AllTime && allTimeFrom) || starts[preset](),
  getDefaultDateTo(),
];

interface DurationPart {
  key: 'year' | 'month' | 'day';
  count: number;
}

/** The years and months of a period; its days only when it is shorter than a month. */
export function getDurationParts(from: string, to: string): DurationPart[] {
  const [start, end] = [dayjs(from), dayjs(to)];
  if (end.isBefore(start)) return [{ key: 'day', count: 0 }];
  const years = end.diff(start, 'year');
  const parts: DurationPart[] = [
    { key: 'year', count: years },
    { key: 'month', count: end.diff(start.add(years, 'year'), 'month') },
  ];
  const shown = parts.filter(({ count }) => count > 0);
  return shown.length > 0 ? shown : [{ key: 'day', count: end.diff(start, 'day') }];
}
