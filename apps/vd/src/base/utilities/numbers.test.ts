import { Config } from '@core/env';
import {
  formatPrice,
  numberSeparatorFormatter,
  numberSeparatorFormatterV2,
  numberWithCommas,
  replaceNumbers,
  strip,
} from './numbers';

test.each([
  [undefined, ''],
  [0, ''],
  [99_999, 'S$ 99,999'],
  [100_000, 'S$ 100K'],
  [999_999, 'S$ 1000K'],
  [1_500_000, 'S$ 1.50M'],
])('the price %j reads %j', (amount, text) => {
  expect(formatPrice(amount)).toBe(text.replace(' ', '\u00A0'));
});

test('a price carries the currency of the market', () => {
  jest.replaceProperty(Config, 'COUNTRY', 'my');
  expect(formatPrice(500)).toBe('RM\u00A0500');
  jest.replaceProperty(Config, 'COUNTRY', 'th');
  expect(formatPrice(500)).toBe('฿\u00A0500');
});

test.each([
  [numberWithCommas, 1234567, '1,234,567'],
  [numberWithCommas, -123456, '-123,456'],
  [numberWithCommas, '1234.5678', '1,234.5,678'],
  [numberSeparatorFormatter, '1234', '1,234'],
  [numberSeparatorFormatter, 1234, ''],
  [numberSeparatorFormatterV2, undefined, ''],
  [numberSeparatorFormatterV2, '', '0'],
  [numberSeparatorFormatterV2, 'abc', ''],
  [numberSeparatorFormatterV2, '1234,5678', '12,345,678'],
  [numberSeparatorFormatterV2, '1,234.5678', '1,234.568'],
  [strip, '10.456', 10.46],
  [strip, -0.125, -0.12],
])('%p of %j is %j', (format: (value: never) => string | number, value, expected) => {
  expect(format(value as never)).toBe(expected);
});

test('another amount takes the place of the first', () => {
  expect(replaceNumbers('Save 1,200 of 3,000', '$&')).toBe('Save $& of 3,000');
});
