import { numberWithCommas } from './numberWithCommas';

/** Groups what is typed into a field; anything but a text shows nothing. */
export const numberSeparatorFormatter = (value: unknown) =>
  typeof value === 'string' ? numberWithCommas(value) : '';

/** Reads the value as a number first, so decimals stay ungrouped and letters show nothing. */
export const numberSeparatorFormatterV2 = (value: number | string | null | undefined) => {
  if (value === null || value === undefined) return '';
  const number = typeof value === 'number' ? value : Number(value.replaceAll(',', ''));
  return Number.isNaN(number) ? '' : number.toLocaleString('en-US');
};
