import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import type { DaySchedule } from '@vd/domain/listing/ad-products/AutoRepostSchedule';
import type {
  SelectedSchedules,
  Weekday,
} from '@vd/domain/listing/ad-products/convertSelectedSchedulesToSchedules';
import {
  convertSelectedSchedulesToSchedules,
  DATE_TO_NUMBER,
} from '@vd/domain/listing/ad-products/convertSelectedSchedulesToSchedules';
import dayjs, { type Dayjs } from 'dayjs';

/** What is sent, always in the time of the phone. */
export const CREATE_AUTO_REPOST_DATE_FORMAT = 'YYYY-MM-DD HH:mm:ss';
/** What is shown. */
export const TH_DISPLAYED_DURATION_FORMAT = 'DD MMM YYYY';

/** The days of a week as they are listed, with the keys of their titles. */
export const SCHEDULES: readonly { weekday: Weekday; title: string }[] = [
  { weekday: 'MONDAY', title: 'auto_repost.schedule_every_monday_title' },
  { weekday: 'TUESDAY', title: 'auto_repost.schedule_every_tuesday_title' },
  { weekday: 'WEDNESDAY', title: 'auto_repost.schedule_every_wednesday_title' },
  { weekday: 'THURSDAY', title: 'auto_repost.schedule_every_thursday_title' },
  { weekday: 'FRIDAY', title: 'auto_repost.schedule_every_friday_title' },
  { weekday: 'SATURDAY', title: 'auto_repost.schedule_every_saturday_title' },
  { weekday: 'SUNDAY', title: 'auto_repost.schedule_every_sunday_title' },
];

export interface Duration {
  start: Dayjs;
  end: Dayjs;
}

/** The period that is chosen on each tab. */
export type DurationMap = Partial<Record<number, Duration>>;

/** The ways to plan reposts: by weekday, or every so many days. Only Thailand has the latter. */
export const getIsTabsUiAvailable = () => Config.COUNTRY === Countries.Th;

/** The days between two reposts on each tab; none where the weekdays count. */
export const TAB_INTERVALS: readonly (number | undefined)[] = [undefined, 14, 30];

export const AutoRepostTabsConfig = (formatMessage: FormatMessage) => [
  { key: 'CUSTOM', title: formatMessage({ id: 'auto_repost.custom_tab' }) },
  { key: '14DAYS', title: formatMessage({ id: 'auto_repost.14_days_tab' }) },
  { key: '30DAYS', title: formatMessage({ id: 'auto_repost.30_days_tab' }) },
];

export const getIsRecurring = (interval?: number | null): interval is number =>
  interval !== undefined && interval !== null;

/** The tab on which a plan was made. */
export const getFocusedTabIndex = (interval?: number | null) =>
  getIsRecurring(interval) ? Math.max(0, TAB_INTERVALS.indexOf(interval)) : 0;

export const getSchedulesCount = (schedules: SelectedSchedules) =>
  Object.values(schedules).reduce((sum, entry) => sum + (entry?.scheduleTimes.length ?? 0), 0);

/** The moment of a day at a time such as "09:30". */
const at = (day: Dayjs, time: string) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return day.startOf('day').hour(hour).minute(minute);
};

/** A plan of the service as it is edited. */
export function convertSchedules(schedules: readonly DaySchedule[]) {
  const selected: SelectedSchedules = {};
  for (const { days, times } of schedules) {
    const weekday = SCHEDULES.find((one) => DATE_TO_NUMBER[one.weekday] === days[0])?.weekday;
    if (weekday) selected[weekday] = { scheduleTimes: times.map((time) => at(dayjs(), time)) };
  }
  return selected;
}

/** What is chosen before the agent chooses anything. The given period belongs to the given tab. */
export function createDefaultDuration(tabIndex?: number, start?: Dayjs, end?: Dayjs) {
  if (!getIsTabsUiAvailable()) return start && end ? { 0: { start, end } } : undefined;
  const now = dayjs();
  const until = (days: number) => now.add(days, 'day').endOf('day');
  const durations: DurationMap = {
    0: { start: now, end: until(6) },
    1: { start: now, end: until(14) },
    2: { start: now, end: until(30) },
  };
  if (tabIndex !== undefined) durations[tabIndex] = { start: start ?? now, end: end ?? until(6) };
  return durations;
}

/** The next repost of a weekly plan on that one day. */
export function getNextScheduleDate(
  { schedules = [] }: Pick<AdProduct, 'schedules'>,
  day: Dayjs,
  now: Dayjs,
) {
  const moments = schedules
    .filter(({ days }) => days.includes(day.day()))
    .flatMap(({ times }) => times.map((time) => at(day, time)));
  return moments.find((moment) => now.isBefore(moment));
}

/** The next repost of a plan that reposts every so many days, unless it is over by then. */
export function getNextRecurringRepostDate(start: Dayjs, end: Dayjs, interval: number) {
  const passed = Math.max(0, Math.floor(dayjs().diff(start, 'day', true) / interval));
  const next = start.add((passed + 1) * interval, 'day');
  return next.isAfter(end) ? undefined : next;
}

/** The next repost of any plan. A weekly one has it within a week or never. */
export function getNextRepost(
  selected: SelectedSchedules,
  { start, end }: Duration,
  interval?: number,
) {
  if (getIsRecurring(interval)) return getNextRecurringRepostDate(start, end, interval);
  const schedules = convertSelectedSchedulesToSchedules(selected);
  const first = start.isAfter(dayjs()) ? start : dayjs();
  for (let days = 0; days <= 7; days += 1) {
    const next = getNextScheduleDate({ schedules }, first.add(days, 'day'), first);
    if (next) return next.isAfter(end) ? undefined : next;
  }
  return undefined;
}

/** The present time, or the next that is a multiple of so many minutes. */
export function getCurrentTimeCeiledToInterval(interval = 5) {
  const now = dayjs();
  const rest = now.minute() % interval;
  return rest === 0 ? now : now.add(interval - rest, 'minute');
}
