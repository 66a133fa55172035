import dayjs from 'dayjs';
import { daysOnPage } from './calendarPage';
import {
  createSelections,
  getDurationText,
  lastRecurrence,
  rangeOf,
  type Selections,
  selectDay,
} from './selections';

const now = '2026-02-10T15:30';
beforeEach(() => jest.useFakeTimers({ now: new Date(now) }));
afterEach(() => jest.useRealTimers());

const range = (start?: string, end = start): Selections =>
  start ? createSelections(dayjs(start), dayjs(end)) : new Map();

test.each([
  ['2026-02-15', '2026-02-01', 28], // begins on a Sunday and ends on a Saturday
  ['2026-03-31', '2026-03-01', 35],
  ['2026-08-01', '2026-07-26', 42],
  ['2024-02-29', '2024-01-28', 35],
])('the page of %s begins on %s and has %i days', (month, first, length) => {
  const days = daysOnPage(dayjs(month));

  expect(days[0]?.format('YYYY-MM-DD')).toBe(first);
  expect(days).toHaveLength(length);
});

test('a range holds its days in order, with its ends marked', () => {
  const [middle, both] = [
    { isStartingDay: false, isEndingDay: false },
    { isStartingDay: true, isEndingDay: true },
  ];
  expect([...range('2026-02-27T18:00', '2026-03-01T09:00')]).toEqual([
    ['2026-02-27', { ...middle, isStartingDay: true }],
    ['2026-02-28', middle],
    ['2026-03-01', { ...middle, isEndingDay: true }],
  ]);
  expect([...range('2026-02-27')]).toEqual([['2026-02-27', both]]);
  expect(range('2026-02-27', '2026-02-26').size).toBe(0);
});

test.each([
  ['nothing', range(), '2026-02-12', false, '10 Feb - 12 Feb'],
  ['nothing', range(), '2026-02-09', false, '09 Feb - 09 Feb'],
  ['a day', range('2026-02-12'), '2026-02-14', false, '12 Feb - 14 Feb'],
  ['a day', range('2026-02-12'), '2026-02-12', false, '12 Feb - 12 Feb'],
  ['a day', range('2026-02-12'), '2026-02-11', false, '11 Feb - 11 Feb'],
  ['a range', range('2026-02-12', '2026-02-14'), '2026-02-20', false, '20 Feb - 20 Feb'],
  ['a range', range('2026-02-12', '2026-02-14'), '2026-02-20', true, '12 Feb - 20 Feb'],
  ['a range', range('2026-02-12', '2026-02-14'), '2026-02-11', true, ''],
])('with %s selected, a press on %3$s selects %5$s', (_, selections, day, isStartFixed, text) => {
  expect(getDurationText(selectDay(selections, dayjs(day), isStartFixed))).toBe(text);
});

test.each([
  ['its given start', range('2026-02-12', '2026-02-14'), '2026-02-12T08:15', '2026-02-12T08:15'],
  ['this moment', range('2026-02-10', '2026-02-14'), '2026-02-12T08:15', now],
  ['midnight', range('2026-02-11', '2026-02-14'), undefined, '2026-02-11T00:00'],
])('a range starts at %s', (_, selections, given, start) => {
  const confirmed = rangeOf(selections, given ? dayjs(given) : undefined);

  expect(confirmed?.start.format('YYYY-MM-DDTHH:mm')).toBe(start);
  expect(confirmed?.end.format('YYYY-MM-DDTHH:mm:ss.SSS')).toBe('2026-02-14T23:59:59.999');
});

test('without a selection there is no range', () => {
  expect(rangeOf(range(), dayjs())).toBeUndefined();
});

test.each([
  [7, '2026-02-26'],
  [14, '2026-02-26'],
  [30, '2026-02-12'],
])('what takes place every %i days does so last on %s', (interval, day) => {
  expect(lastRecurrence(range('2026-02-12', '2026-02-28'), interval)).toBe(day);
});
