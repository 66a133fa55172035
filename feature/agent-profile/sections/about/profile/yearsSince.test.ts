import { yearsSince } from './yearsSince';

test.each([
  ['2026-03-15', 0],
  ['2025-03-16', 0],
  ['2025-03-15', 1],
  ['2025-02-28', 1],
  ['2014-12-01', 11],
  ['2030-01-01', 0],
])('since %s it is %i full years', (date, years) => {
  expect(yearsSince(date, new Date(2026, 2, 15))).toBe(years);
});
