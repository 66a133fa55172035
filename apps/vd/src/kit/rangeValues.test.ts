import { phone } from '@core/i18n/format';
import { formatTestId } from '@vd/kit/formatTestId';
import { isRangeInputValid, removeThousandFormat } from '@vd/kit/rangeInput';
import {
  getMaxTitle,
  getMinMaxText,
  getMinTitle,
  getMinValue,
  getRangeValue,
  getYearRangeValue,
} from '@vd/kit/rangeTexts';

const formatMessage = ({ id }: { id: string }, { value }: { value?: unknown } = {}) =>
  value ? `${id}: ${value}` : id;

test.each([
  ['S$', undefined, 1000, 5000, 'S$ 1,000 - 5,000'],
  [undefined, 'sqft', '2000', 2000, '2,000 sqft'],
  ['S$', 'psf', 1000, undefined, 'above.value: S$ 1,000 psf'],
  [undefined, undefined, '', 1_250_000, 'below.value: 1,250,000'],
  ['S$', 'psf', 0, null, 'common.any'],
])('%s, %s, from %s to %s: %s', (prefix, suffix, min, max, expected) => {
  expect(getRangeValue(formatMessage, prefix, suffix, min, max)).toBe(expected);
});

test.each([
  [1999, '2010', '1999 - 2010'],
  [1999, undefined, '1999'],
  [undefined, 2010, '2010'],
  [undefined, undefined, 'common.any'],
])('built from %s to %s: %s', (min, max, expected) => {
  expect(getYearRangeValue(formatMessage, min, max)).toBe(expected);
});

test.each([
  [5000, 1000, false],
  ['900', '1000', true],
  [1000, '1000', true],
  ['1,000', 2000, false],
  [5000, '', true],
])('a range from %s to %s is valid: %s', (min, max, isValid) => {
  expect(isRangeInputValid(min, max)).toBe(isValid);
});

test.each([
  ['en', '1,250,000', '1250000'],
  ['de', '1,250,000', '1250000'],
  ['de', '1.250.000', '1250000'],
  ['es', '1,000', '1000'],
])('on a device in %s, %s is the number %s', (locale, text, expected) => {
  jest.replaceProperty(phone, 'locale', locale);
  expect(removeThousandFormat(text)).toBe(expected);
  jest.restoreAllMocks();
});

test('the fields of a range have their titles, values and empty texts', () => {
  expect([getMinValue(0), getMinValue('1500'), getMinValue(1999, true)]).toEqual([
    '',
    '1,500',
    1999,
  ]);
  expect(['minPrice', 'maxPrice', 'price'].map(getMinMaxText)).toEqual([
    'common.no.min',
    'common.no.max',
    'common.no.min',
  ]);
  expect([
    getMinTitle(formatMessage, 'PSF', 'min.price'),
    getMaxTitle(formatMessage, 'Price', 'max.price'),
  ]).toEqual(['min.psf', 'max.price']);
});

test.each([
  ['Min. Price range', undefined, 'min--price range'],
  ['min.price price', 'PSF', 'min-psf-price'],
  [undefined, undefined, ''],
])('%s under the title %s has the test id "%s"', (text, title, expected) => {
  expect(formatTestId(text, title)).toBe(expected);
});
