import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';

/** Writing a date takes longer than drawing the rest of its line, and few days return often. */
const written = new Map<string, string>();

/** A date as cards show it; empty where there is none to read. Takes seconds. */
export function formatDate(seconds: number | undefined, locale: string) {
  const date = new Date(Number(seconds) * 1000);
  if (!seconds || Number.isNaN(date.getTime())) return '';
  const day = `${date.toDateString()} ${locale}`;
  const text = written.get(day) ?? formatISODateForCurrentLocale(date, 'D MMM YYYY', locale);
  written.set(day, text);
  return text;
}
