import { getDurationParts, getPresetDates, getPreviousQuarterDates } from './dates';

afterEach(() => jest.useRealTimers());
const today = (date: string) => jest.useFakeTimers({ now: new Date(`${date}T12:00:00`) });

test.each([
  ['2026-12-20', '2026-07-01', '2026-09-30'],
  ['2026-01-01', '2025-10-01', '2025-12-31'],
  ['2026-05-31', '2026-01-01', '2026-03-31'],
])('on %s the last whole quarter is %s to %s', (date, ...quarter) => {
  today(date);
  expect(getPreviousQuarterDates()).toEqual(quarter);
});

test('a period ends today and begins on the same day, or on the last of a shorter month', () => {
  today('2025-05-31');
  expect(getPresetDates('3months')).toEqual(['2025-02-28', '2025-05-31']);
  expect(getPresetDates('allTime')).toEqual(['2020-05-31', '2025-05-31']);
  expect(getPresetDates('allTime', '1990-01-01')).toEqual(['1990-01-01', '2025-05-31']);
});

test.each([
  ['2024-01-10', '2025-03-25', { year: 1, month: 2 }],
  ['2025-01-31', '2025-03-01', { month: 1 }],
  ['2024-02-29', '2025-02-28', { year: 1 }],
  ['2025-03-01', '2025-03-15', { day: 14 }],
  ['2025-03-01', '2025-03-01', { day: 0 }],
  ['2025-03-02', '2025-03-01', { day: 0 }],
])('%s to %s lasts %j', (from, to, expected) => {
  const parts = getDurationParts(from, to).map(({ key, count }) => [key, count]);
  expect(Object.fromEntries(parts)).toEqual(expected);
});
