import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { numberSeparatorFormatter } from '@vd/base/utilities/numbers';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';

function ratioOf(size: number | string, price: number) {
  const isGrouped = Config.COUNTRY === Countries.Th && typeof size === 'string';
  const ratio = price / Number.parseInt(isGrouped ? size.replace(/[,.]/g, '') : String(size), 10);
  if (Number.isNaN(ratio)) return '0.00';
  const rounded = Math.round(ratio);
  return String(rounded <= 10 ? Number(ratio.toFixed(2)) : rounded);
}

/** The price for each unit of the floor size. */
export function convertFloorSizeValue(
  formatMessage: FormatMessage,
  size: number | string,
  price: number,
) {
  const value = numberSeparatorFormatter(ratioOf(size, price));
  return formatMessage(
    { id: 'floor_per_size' },
    { value: ['0', 'Infinity'].includes(value) ? '0.00' : value },
  );
}
