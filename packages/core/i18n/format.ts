import dayjs, { type ConfigType } from 'dayjs';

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

/** What a service has written, such as "฿16,040,000" or "RM 4,800 / month", with the same space. */
export const spaceCurrency = (price: string) => price.replace(/^([^\d\s]+)\s*(?=\d)/, '$1\u00A0');

const sizes = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

/** A number as it fits a small place: 1250000 is "1.3M". */
export function transformCompactNumber(number: number) {
  const [size, sign] = sizes.find(([from]) => number >= from) ?? [];
  return size ? Number((number / size).toFixed(1)) + sign : String(number);
}

/**
 * A typed number with a point before its decimals. The keypads of many phones have only a comma for
 * it; on all others a comma groups digits.
 */
export const withDecimalPoint = (text: string) =>
  formatNumber(1.5).includes(',') ? text.replaceAll(',', '.') : text;

/**
 * Writes a date in the language of the app; nothing for one that is not known. Thai readers count years from
 * 543 BC.
 */
export function formatISODateForCurrentLocale(
  date: ConfigType,
  format = 'DD-MM-YYYY',
  locale = '',
) {
  const day = dayjs(date ?? null); // without any, it would be today
  if (!day.isValid()) return '';
  const text = day.format(format);
  return /^th/i.test(locale) ? text.replace(day.format('YYYY'), String(day.year() + 543)) : text;
}

/** 8 Jan 2027, in Thai 8 ม.ค. 2570. */
export const formatDay = (date: ConfigType) =>
  formatISODateForCurrentLocale(date, 'D MMM YYYY', dayjs.locale());

/** Jan 2027, in Thai ม.ค. 2570. */
export const formatMonth = (date: ConfigType) =>
  formatISODateForCurrentLocale(date, 'MMM YYYY', dayjs.locale());

/** A date as the phone's owner writes it, in the phone's language. */
export const formatDateOfPhone = (date: Date, parts: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(phone.locale, parts).format(date);

/** A moment as the services read it, in local time: "2024-03-05T09:07:02+08:00". */
export const toRFC3339 = (date: Date) => dayjs(date).format('YYYY-MM-DDTHH:mm:ssZ');
