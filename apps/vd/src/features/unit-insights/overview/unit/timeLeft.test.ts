import { calculateTimeLeft } from './timeLeft';

afterEach(() => jest.useRealTimers());

test.each([
  ['2025-01-10', '2025-01-10', { years: 0, months: 0, days: 0 }],
  ['2025-01-10', '2024-05-01', { years: 0, months: 0, days: 0 }],
  ['2025-01-10', '2025-01-20', { years: 0, months: 0, days: 10 }],
  ['2025-01-31', '2025-03-16', { years: 0, months: 1, days: 0 }],
  ['2025-03-10', '2027-03-10', { years: 2, months: 0, days: 0 }],
  ['2025-03-10', '2027-05-09', { years: 2, months: 1, days: 0 }],
  // Longer than 30 days, and still no month.
  ['2025-01-01', '2025-01-31', { years: 0, months: 0, days: 30 }],
])('from %s to %s', (now, date, left) => {
  jest.useFakeTimers({ now: new Date(`${now}T00:00:00`) });
  expect(calculateTimeLeft(`${date}T00:00:00`)).toEqual(left);
});
