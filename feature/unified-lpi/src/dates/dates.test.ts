/*
 * Checks that day ranges include both ends and that relative times follow the language.
 */
import { generateDateRange, getRelativeTimeFromNow, normalizeDateKey } from '.';

test('a range has a key for each of its days', () => {
  // 2024 is a leap year, so the range must pass through 29 February.
  expect(generateDateRange('2024-02-28', '2024-03-01')).toEqual([
    '2024-02-28',
    '2024-02-29',
    '2024-03-01',
  ]);
  expect(generateDateRange('2024-03-05', '2024-03-05')).toEqual(['2024-03-05']);
  // The day is cut from the text without converting the offset.
  expect(normalizeDateKey('2024-03-05T23:10:00+08:00')).toBe('2024-03-05');
});

test('the time since a moment is told in the language of the app', () => {
  const twoHoursAgo = new Date(Date.now() - 2 * 60 * 60_000).toISOString();

  expect(getRelativeTimeFromNow(twoHoursAgo, 'en')).toBe('2 hours ago');
  expect(getRelativeTimeFromNow(twoHoursAgo, 'th')).toBe('2 ชั่วโมงที่แล้ว');
});
