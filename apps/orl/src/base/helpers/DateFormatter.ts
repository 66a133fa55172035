import dayjs from 'dayjs';

/** A date, its text, or milliseconds since 1970. */
export type GivenDate = Date | string | number;
type MaybeDate = GivenDate | null | undefined;

const day = 'D MMM YYYY';
const time = 'h:mm A';

const written = (date: MaybeDate, format: string) => dayjs(date).format(format);
/** 0 on the last day, which counts whole; below 0 after it, and not a number without a date. */
const remainingDays = (date: MaybeDate) =>
  date == null ? Number.NaN : dayjs(date).startOf('day').diff(dayjs().startOf('day'), 'day');
const isToday = (date: GivenDate) => dayjs(date).isSame(dayjs(), 'day');

/** All that the shell says of dates. */
export const DateFormatter = {
  formatDate: (date: GivenDate) => written(date, day),
  formattedDDMMM: (date: GivenDate) => written(date, 'DD MMM'),
  /** Or, when asked for, without the zero in front of the day. */
  formattedDDMMMYYYY: (date: GivenDate, isShort = false) =>
    written(date, isShort ? day : 'DD MMM YYYY'),
  timeIn12HourFormat: (date: GivenDate) => written(date, time),
  /** Where it is asked for, a time of another day comes with its date. */
  dateWith12HourTimeFormat: (date: GivenDate, isDated = false) =>
    written(date, isDated && !isToday(date) ? `${day}, ${time}` : time),
  isTimestampToday: isToday,

  remainingDays,
  isSubscriptionExpired: (endDate: MaybeDate) => remainingDays(endDate) < 0,
  subscriptionWarningDate: (endDate: GivenDate) => written(endDate, day),
  oneMonthAgo: () => dayjs().subtract(1, 'month').valueOf(),
  formatDateForLeadsGA: (date: MaybeDate) => (date ? written(date, 'YYYY-MM-DD') : undefined),
};
