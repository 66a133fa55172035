import { Config } from '@core/env';
import dayjs from 'dayjs';
import 'dayjs/locale/th';
import { getDayNames, getDayNamesShort, getMonthNames } from '@core/i18n';
import {
  getSevenDaysFromNow,
  isoDateStringToHumanReadableDate,
  toHumanReadableDate,
} from './dateWithTime';
import { formatISODateForCurrentLocale } from './formatISODateForCurrentLocale';
import { getSecondsUntilEndOfDate } from './getSecondsUntilEndOfDate';
import {
  dashedDateFormat,
  formatDateToDayMonth,
  formatSimpleDayMonth,
  timestampDateFormat,
} from './shortDates';

const date = new Date(2024, 4, 3, 9, 5);

beforeEach(() => {
  jest.replaceProperty(Config, 'COUNTRY', 'th');
  jest.replaceProperty(Config, 'LOCALE', 'th');
});

afterEach(() => {
  dayjs.locale('en');
  jest.useRealTimers();
});

test.each([
  ['th', 'th', 'DD MMM YYYY', '03 May 2567'],
  ['th', undefined, undefined, '03-05-2567'],
  ['th', 'th', 'DD MMM', '03 May'],
  ['th', 'en', 'DD MMM YYYY', '03 May 2024'],
  ['sg', 'th', 'DD MMM YYYY', '03 May 2024'],
] as const)('in %s, read in %s, %j shows %j', (country, locale, format, expected) => {
  jest.replaceProperty(Config, 'COUNTRY', country);

  expect(formatISODateForCurrentLocale(date, format, locale)).toBe(expected);
});

test('month names follow the language of the app', () => {
  dayjs.locale('th');

  expect(formatISODateForCurrentLocale(date.getTime(), 'MMMM YYYY')).toBe('พฤษภาคม 2567');
});

test('short dates keep the Gregorian year', () => {
  expect(dashedDateFormat(date)).toBe('03-05-2024');
  expect(formatDateToDayMonth(date)).toBe('03 May');
  expect(formatSimpleDayMonth(date)).toBe('3 May');
  expect(formatSimpleDayMonth(undefined)).toBeNull();
  expect(timestampDateFormat(date.getTime())).toBe('03 May 2024');
  expect(timestampDateFormat(0)).toBeNull();
});

test('a time is followed by its word', () => {
  const seconds = date.getTime() / 1000;

  expect(toHumanReadableDate(seconds, 'th', undefined, 'น.')).toBe('03 May 2567, 09:05 น.');
  expect(toHumanReadableDate(seconds, 'en')).toBe('03 May 2024, 09:05 ');
  expect(toHumanReadableDate(seconds, 'en', 'dddd, DD MMM', 'hours')).toBe('Friday, 03 May');
  expect([toHumanReadableDate(0), toHumanReadableDate(undefined)]).toEqual([0, undefined]);
  expect(isoDateStringToHumanReadableDate('2024-05-03T09:05:00', 'en', undefined, 'hours')).toBe(
    '03 May 2024, 09:05 hours',
  );
  expect(isoDateStringToHumanReadableDate('soon')).toBeNull();
  expect(isoDateStringToHumanReadableDate('')).toBeNull();
});

test('names of months and days', () => {
  expect(getMonthNames('en', 'short').slice(0, 3)).toEqual(['Jan', 'Feb', 'Mar']);
  expect(getDayNames('en')[0]).toBe('Sunday');
  expect(getDayNamesShort('en')).toEqual(['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa']);
  expect(getDayNamesShort('th')).toEqual(getDayNames('th', 'short'));
});

test('what lies ahead is counted from now', () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 28, 23, 59) });

  expect(getSevenDaysFromNow('en', 'D MMM')).toBe('6 Mar');
  expect(getSecondsUntilEndOfDate('2024-02-28')).toBe(59);
  expect(getSecondsUntilEndOfDate('2024-02-27')).toBeLessThan(0);
});
