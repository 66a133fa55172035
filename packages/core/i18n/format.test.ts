import dayjs from 'dayjs';
import 'dayjs/locale/th';
import {
  formatDateOfPhone,
  formatDay,
  formatMoney,
  formatMonth,
  formatNumber,
  formatWithCommas,
  phone,
  spaceCurrency,
} from './format';

afterEach(() => {
  dayjs.locale('en');
  jest.restoreAllMocks();
});

test.each([
  ['en', '8 Jan 2027', 'Jan 2027'],
  ['th', '8 ม.ค. 2570', 'ม.ค. 2570'],
])('dates follow the language of the app: %s', (language, day, month) => {
  jest.replaceProperty(phone, 'locale', 'en-US');
  dayjs.locale(language);

  expect([formatDay('2027-01-08'), formatMonth('2027-01-08')]).toEqual([day, month]);
});

test.each([
  ['en-SG', '1,234,567.5', 'RM\u00A04,800'],
  ['de', '1.234.567,5', 'RM\u00A04.800'],
])('a phone in %s groups digits in its own way', (locale, number, money) => {
  jest.replaceProperty(phone, 'locale', locale);

  expect([formatNumber(1234567.5), formatMoney(4800.4, 'RM')]).toEqual([number, money]);
  expect(formatWithCommas(1234567.5)).toBe('1,234,567.5');
  expect(formatDateOfPhone(new Date(2027, 0, 8), { year: 'numeric' })).toBe('2027');
});

test.each([undefined, null, '', 'soon'])('nothing is written for the date %p', (date) => {
  expect(formatDay(date)).toBe('');
});

test('a number that is not known is no zero', () => {
  expect([formatNumber(undefined), formatNumber(null), formatNumber(0)]).toEqual(['', '', '0']);
});

test('a price of a service keeps its currency on one line with its amount', () => {
  const prices = ['฿16,040,000', 'RM 4,800 / month', '4,800', 'Price on request'];

  expect(prices.map(spaceCurrency)).toEqual([
    '฿\u00A016,040,000',
    'RM\u00A04,800 / month',
    '4,800',
    'Price on request',
  ]);
});

test('a list of figures takes one formatter', () => {
  const make = jest.spyOn(Intl, 'NumberFormat');
  for (let row = 0; row < 50; row++) formatNumber(row, { minimumFractionDigits: 1 });

  expect(make).toHaveBeenCalledTimes(1);
});
