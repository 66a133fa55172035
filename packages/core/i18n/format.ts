import dayjs, { type ConfigType } from 'dayjs';
import { formatISODateForCurrentLocale } from './formatISODateForCurrentLocale';

// How the app writes numbers, money and dates. Words and dates are in the language of the app; the
// marks between digits are those of the phone.

/** The locale of the phone. Only a test stands for other phones. */
export const phone: { locale?: string } = { locale: undefined };

const writers = new Map<string, Intl.NumberFormat>();

/**
 * A phone's script engine takes milliseconds to make a formatter, and `toLocaleString` makes one for
 * every number: a list of figures stood still.
 */
function write(value: number, locale?: string, options?: Intl.NumberFormatOptions) {
  const key = `${locale} ${JSON.stringify(options)}`;
  const writer = writers.get(key) ?? new Intl.NumberFormat(locale, options);
  writers.set(key, writer);
  return writer.format(value);
}

/** 1,234.5 as the phone writes it; nothing for a number that is not known. */
export const formatNumber = (value?: number | null, options?: Intl.NumberFormatOptions) =>
  value == null ? '' : write(value, phone.locale, options);

/** 1,234.5 on every phone: for fields, whose text is read again. */
export const formatWithCommas = (value: number, options?: Intl.NumberFormatOptions) =>
  write(value, 'en', options);

/** S$ 3,440,000: no cents, and never broken between sign and amount. */
export const formatMoney = (amount: number, currency: string) =>
  `${currency}\u00A0${formatNumber(amount, { maximumFractionDigits: 0 })}`;

/** 8 Jan 2027, in Thai 8 ม.ค. 2570. */
export const formatDay = (date: ConfigType) =>
  formatISODateForCurrentLocale(date, 'D MMM YYYY', dayjs.locale());

/** Jan 2027, in Thai ม.ค. 2570. */
export const formatMonth = (date: ConfigType) =>
  formatISODateForCurrentLocale(date, 'MMM YYYY', dayjs.locale());

/** A date as the phone's owner writes it, in the phone's language. */
export const formatDateOfPhone = (date: Date, parts: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(phone.locale, parts).format(date);
