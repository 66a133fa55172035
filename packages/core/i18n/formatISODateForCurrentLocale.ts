import dayjs, { type ConfigType } from 'dayjs';

/** Writes a date in the language of the app. Thai readers count years from 543 BC. */
export function formatISODateForCurrentLocale(
  date: ConfigType,
  format = 'DD-MM-YYYY',
  locale = '',
) {
  const day = dayjs(date);
  const text = day.format(format);
  return /^th/i.test(locale) ? text.replace(day.format('YYYY'), String(day.year() + 543)) : text;
}
