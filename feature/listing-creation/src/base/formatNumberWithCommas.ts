import { formatWithCommas } from '@core/i18n/format';
/** A number as agents write it: 1,250,000. */
export const formatNumberWithCommas = (value: number) => formatWithCommas(value);
