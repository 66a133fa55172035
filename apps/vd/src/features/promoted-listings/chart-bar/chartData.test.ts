import {
  calculateBarRadius,
  formattingCrossAxisTick,
  generateChartData,
  getDependentAxisTicks,
} from './chartData';

const midnight = (date: string) => new Date(`${date}T00:00`).getTime();

test('a range has a point for every day, with the figure of its number', () => {
  const entries = [
    { daySequenceNumber: 1, value: '5' },
    { daySequenceNumber: 3, value: 2 },
    { daySequenceNumber: 3, value: 9 },
  ];
  expect(generateChartData('2024-02-29', '2024-03-02', entries)).toEqual([
    { dateTime: midnight('2024-02-29'), value: 5 },
    { dateTime: midnight('2024-03-01'), value: 0 },
    { dateTime: midnight('2024-03-02'), value: 2 },
  ]);
  expect(generateChartData('2024-03-02', '2024-03-02')).toHaveLength(1);
  expect(generateChartData('2024-03-02', '2024-02-29')).toEqual([]);
});

test.each([
  [30, [1, 6, 11, 16, 21, 26]],
  [10, [1, 3, 5, 7, 9]],
  [3, [1, 2, 3]],
  [0, []],
])('of %s days these are written on the axis: %j', (days, expected) => {
  const points = Array.from({ length: days }, (_, index) => ({ dateTime: index + 1, value: 0 }));
  expect(formattingCrossAxisTick(points)).toEqual(expected);
});

test.each([
  [14, 4],
  [21, 3.2],
  [45, 0],
  [90, 0],
])('bars of %s entries have corners of %s px', (entries, radius) => {
  expect(calculateBarRadius(entries)).toBeCloseTo(radius);
});

test.each([
  [110, [0, 50, 100, 150]],
  [80, [0, 20, 40, 60, 80]],
  [1000, [0, 500, 1000]],
  [0.7, [0, 0.5, 1]],
  [0, [0, 0.5]],
])('bars up to %s are read by %j', (highest, ticks) => {
  expect(getDependentAxisTicks(highest)).toEqual(ticks);
});
