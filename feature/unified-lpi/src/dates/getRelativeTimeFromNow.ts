/*
 * Tells how long ago a timestamp was, in words of the given locale, using dayjs.
 */
import dayjs from 'dayjs';
import 'dayjs/locale/th';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** As "2 hours ago". */
export const getRelativeTimeFromNow = (timestamp: string, locale: string) =>
  dayjs(timestamp).locale(locale).fromNow();
