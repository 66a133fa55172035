import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';

/** Writing a date takes longer than drawing the rest of its line, and few days return often. */
const written = new Map<string, string>();

/** A date as cards show it. Takes seconds. */
export function formatDate(seconds: number, locale: string) {
  const date = new Date(seconds * 1000);
  const day = `${date.toDateString()} ${locale}`;
  const text = written.get(day) ?? formatISODateForCurrentLocale(date, 'D MMM YYYY', locale);
  written.set(day, text);
  return text;
}
