import { numberWithCommas } from '@vd/base/utilities/numbers';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';

/** A limit of a range. One that is empty or 0 is none. */
export type Bound = number | string | null | undefined;

export const thousandSeparator = (value: Bound) => (value ? numberWithCommas(value) : undefined);

/** Such as "S$ 1,000 - 5,000", "Above 1,000 sqft" or "Any". */
export function getRangeValue(
  formatMessage: FormatMessage,
  prefix: string | undefined,
  suffix: string | undefined,
  minValue: Bound,
  maxValue: Bound,
) {
  const min = thousandSeparator(minValue);
  const max = thousandSeparator(maxValue);
  const framed = (text: string) => [prefix, text, suffix].filter(Boolean).join(' ');

  if (min && max) return framed(min === max ? max : `${min} - ${max}`);
  if (min) return formatMessage({ id: 'above.value' }, { value: framed(min) });
  if (max) return formatMessage({ id: 'below.value' }, { value: framed(max) });
  return formatMessage({ id: 'common.any' });
}

export const getYearRangeValue = (formatMessage: FormatMessage, minValue: Bound, maxValue: Bound) =>
  [minValue, maxValue].filter(Boolean).join(' - ') || formatMessage({ id: 'common.any' });

/** What the field of a limit shows. A year is no amount, and stays as it is. */
export const getMinValue = (value: Bound, isBuildYear = false) =>
  isBuildYear ? value : (thousandSeparator(value) ?? '');
export const getMaxValue = getMinValue;

/** The key of the text for a limit that is not set. */
export const getMinMaxText = (fieldKey: string) =>
  fieldKey.startsWith('max') ? 'common.no.max' : 'common.no.min';

const titleOf =
  (psfKey: string) => (formatMessage: FormatMessage, title: string | undefined, subtitle: string) =>
    formatMessage({ id: title === 'PSF' ? psfKey : subtitle });

export const getMinTitle = titleOf('min.psf');
export const getMaxTitle = titleOf('max.psf');
