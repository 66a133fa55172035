import { formatNumber } from '@core/i18n/format';
import type { Bound } from '@vd/kit/rangeTexts';

/** Whether a range can hold anything. One without both limits can. */
export const isRangeInputValid = (min: Bound, max: Bound) =>
  !min || !max || Number(min) <= Number(max);

/** What stands between the thousands on this device, if anything. */
export const getThousandSeparator = () => formatNumber(1000).replace(/\p{Nd}/gu, '');

/** Takes the grouping out of a number, both the app's own commas and what the device writes. */
export const removeThousandFormat = (text: string) =>
  text.replaceAll(',', '').replaceAll(getThousandSeparator(), '');
