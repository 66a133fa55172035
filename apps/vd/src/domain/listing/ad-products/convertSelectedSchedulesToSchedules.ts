import dayjs, { type ConfigType } from 'dayjs';
import type { DaySchedule } from './AutoRepostSchedule';

/** How the services number the days of a week. */
export const DATE_TO_NUMBER = {
  MONDAY: 1,
  TUESDAY: 2,
  WEDNESDAY: 3,
  THURSDAY: 4,
  FRIDAY: 5,
  SATURDAY: 6,
  SUNDAY: 0,
} as const;
export type Weekday = keyof typeof DATE_TO_NUMBER;

export const TIME_FORMAT = 'HH:mm';

/** A weekly plan as it is edited. Of the times only hour and minute count. */
export type SelectedSchedules = Partial<Record<Weekday, { scheduleTimes: ConfigType[] }>>;

export const convertSelectedSchedulesToSchedules = (selected: SelectedSchedules): DaySchedule[] =>
  (Object.keys(selected) as Weekday[]).flatMap((day) => {
    const times = selected[day]?.scheduleTimes.map((time) => dayjs(time).format(TIME_FORMAT));
    return times ? { days: [DATE_TO_NUMBER[day]], times } : [];
  });
