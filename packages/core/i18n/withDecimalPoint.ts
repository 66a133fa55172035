import { formatNumber } from '@core/i18n/format';
/**
 * A typed number with a point before its decimals. The keypads of many phones have only a comma for
 * it; on all others a comma groups digits.
 */
export const withDecimalPoint = (text: string) =>
  formatNumber(1.5).includes(',') ? text.replaceAll(',', '.') : text;
