/*
 * Checks the sums between px and values with worked numbers, mainly at the ends of the track and
 * for a track without length in values.
 */
import { getLabelLeft, stepsOf, toPosition, toValue } from './sliderGeometry';

// One character with an icon makes 40 px. In the middle half of it lies before the marker, at the
// end 40 / 1.2, and 279.6 already rounds to the end.
test.each([
  // position, width of the track, characters, with an icon, left edge
  [100, 280, 1, true, 80],
  [280, 280, 1, true, 246.67],
  [279.6, 280, 1, true, 246.27],
  [0, 280, 1, true, -15],
  [140, 280, 1, false, 100],
  [140, 280, 40, false, 100],
  [140, 280, 5, true, 110],
  [140, 280, 10, true, 100],
])(
  'over a marker at %s of %s a bubble of %s characters, icon: %s, begins at %s',
  (position, width, length, withIcon, left) => {
    expect(getLabelLeft(position, width, length, withIcon)).toBeCloseTo(left, 2);
  },
);

/**
 * One unit is 40 px, so 19 px rounds down and 21 px up. The end would round to 13 and is capped at
 * 12.5.
 */
const track = { min: 5, max: 12.5, step: 1, sliderLength: 300 };

test.each([
  [0, 5],
  [19, 5],
  [21, 6],
  [270, 12],
  [300, 12.5],
])('at %s px of its track a marker has the value %s', (position, value) => {
  expect(toValue(position, track)).toBe(value);
});

test('a marker stays on its track, also with a value that the track no longer has', () => {
  expect([0, 5, 50].map((value) => toPosition(value, track))).toEqual([0, 0, 300]);
});

test('a track of one value keeps its marker at the start', () => {
  const point = { ...track, max: 5 };
  expect([toPosition(5, point), toValue(120, point), stepsOf(point)]).toEqual([0, 5, [5]]);
});
