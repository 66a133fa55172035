import dayjs, { type ConfigType } from 'dayjs';
import { formatISODateForCurrentLocale } from './formatISODateForCurrentLocale';

const dateWithTime = 'DD MMM YYYY, HH:mm';

/** Writes a word such as "hours" behind the time. The date library leaves the marker as it is. */
const formatWithSuffix = (date: ConfigType, locale?: string, format = dateWithTime, suffix = '') =>
  formatISODateForCurrentLocale(date, format.replace('HH:mm', 'HH:mm </>'), locale).replace(
    '</>',
    () => suffix,
  );

export const toHumanReadableDate = <Seconds extends number | null | undefined>(
  seconds: Seconds,
  locale?: string,
  format?: string,
  timeSuffix?: string,
) => (seconds ? formatWithSuffix(seconds * 1000, locale, format, timeSuffix) : seconds);

export const getSevenDaysFromNow = (locale?: string, format?: string, timeSuffix?: string) =>
  formatWithSuffix(dayjs().add(7, 'day'), locale, format, timeSuffix);

export const isoDateStringToHumanReadableDate = (
  text: string | null | undefined,
  locale?: string,
  format?: string,
  timeSuffix?: string,
) => (text && dayjs(text).isValid() ? formatWithSuffix(text, locale, format, timeSuffix) : null);
