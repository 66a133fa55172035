import { formatWithCommas } from '@core/i18n/format';
import { t } from '@orl/base/texts/t';

type Maybe<T> = T | null | undefined;

/** Steps by which a Chinese text counts large amounts. */
const chineseSteps = [
  [100_000_000, '億'],
  [10_000, '萬'],
] as const;

const withCommas = (value: number, digits: number) =>
  formatWithCommas(value, { maximumFractionDigits: digits });

export const NumberFormatter = {
  /**
   * What is no number stays as it is. The first switch keeps two digits behind the point, the second
   * gives a missing value as "0".
   */
  numberWithCommas(value: Maybe<number | string>, hasCents = false, isZeroShown = false) {
    if (value == null || value === '') return isZeroShown ? '0' : '';
    const number = Number(value);
    return Number.isNaN(number) ? String(value) : withCommas(number, hasCents ? 2 : 0);
  },

  /** With the currency in front, and in short form ("1.2M") when that is asked for. */
  priceFormatter(
    amount: Maybe<number>,
    isTraditionalChinese = false,
    hasCurrency = false,
    isWhole = false,
  ) {
    if (amount == null) return '';
    const currency = hasCurrency ? `${t('currency_code')} ` : '';
    const step = isTraditionalChinese && chineseSteps.find(([size]) => amount >= size);
    if (step) return `${currency}${withCommas(amount / step[0], 2)}${step[1]}`;
    return currency + withCommas(amount, isWhole ? 0 : 2);
  },
};
