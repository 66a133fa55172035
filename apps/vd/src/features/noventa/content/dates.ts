import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import dayjs from 'dayjs';

/** As the product sends it: an ISO date, or the seconds since 1970. */
export type DateValue = string | number;

const momentOf = (date: DateValue) => dayjs(typeof date === 'number' ? date * 1000 : date);

export const toDurationDate = (date: DateValue) =>
  formatISODateForCurrentLocale(momentOf(date), 'DD MMM YYYY');

/** For a week. */
export const isNew = (date: DateValue) => dayjs().isBefore(momentOf(date).add(7, 'day'));
