import { Config } from '@core/env';
import { formatNumber, formatWithCommas } from '@core/i18n/format';

const Currency = { S$: 'S$' } as const;

const symbols = { sg: Currency.S$, my: 'RM', th: '฿' } as const;

/** The symbol that stands before prices in the market of this build. */
export const getCountryCurrency = () => symbols[Config.COUNTRY];

const shorten = (amount: number) => {
  if (amount >= 1_000_000) return `${(amount / 1_000_000).toFixed(2)}M`;
  if (amount >= 100_000) return `${Math.round(amount / 1000)}K`;
  return formatNumber(amount);
};

/** Never broken between sign and amount. */
export const formatPrice = (amount?: number | null) =>
  amount ? `${getCountryCurrency()}\u00A0${shorten(amount)}` : '';

/** Groups every run of digits by thousands, also those behind a decimal point. */
export const numberWithCommas = (value: number | string) =>
  String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** Groups what is typed into a field; anything but a text shows nothing. */
export const numberSeparatorFormatter = (value: unknown) =>
  typeof value === 'string' ? numberWithCommas(value) : '';

/** Reads the value as a number first, so decimals stay ungrouped and letters show nothing. */
export const numberSeparatorFormatterV2 = (value: number | string | null | undefined) => {
  if (value === null || value === undefined) return '';
  const number = typeof value === 'number' ? value : Number(value.replaceAll(',', ''));
  return Number.isNaN(number) ? '' : formatWithCommas(number);
};

/** Puts another amount in the place of the first one in a text. */
export const replaceNumbers = (text: string, replacement: string) =>
  text.replace(/[\d,]+/, () => replacement);

/** Rounds to two decimals. */
export const strip = (value: number | string) => Math.round(Number(value) * 100) / 100;
