import { Dimensions } from 'react-native';
import { getArrowPlacement, getTooltipPlacement, placeOnScreen } from './placeOnScreen';

beforeEach(() => {
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 400, height: 800, scale: 2, fontScale: 1 });
});

const [custom, middle] = [{ customMeasurement: true }, { showInMiddle: true }];

type Place = [top: number, left: number];

test.each<[direction: 'up' | 'down' | 'left' | 'right', object, x: number, Place, Place]>([
  ['up', {}, 300, [540, 308], [536, 88]],
  ['up', {}, 200, [540, 208], [536, 48]],
  ['up', middle, 100, [540, 108], [536, 48]],
  ['up', custom, 300, [704, 308], [700, 48]],
  ['up', { ...custom, ...middle }, 300, [520, 308], [516, 48]],
  ['down', {}, 300, [508, 308], [396, 48]],
  ['down', middle, 300, [528, 308], [416, 48]],
  ['down', { ...custom, ...middle }, 300, [476, 320], [364, 48]],
  ['right', { ...custom, ...middle }, 300, [87, 283], [63, 44]],
  ['left', {}, 300, [0, 0], [0, 0]],
])(
  'an arrow that points %s, with %j, at an element at %i',
  (arrowDirection, look, x, arrow, box) => {
    const measures = {
      ...look,
      arrowDirection,
      insets: { top: 47 },
      layoutMeasure: { x, y: 500, width: 40, height: 40 },
      tooltipLayoutMeasure: { height: 100 },
    };
    const placeOf = ({ top, left }: { top: number; left: number }) => [top, left];

    expect([getArrowPlacement(measures), getTooltipPlacement(measures)].map(placeOf)).toEqual([
      arrow,
      box,
    ]);
  },
);

test.each<[string, object, direction: 'up' | 'down', height: number, y: number, string, number]>([
  ['stands where it is to', {}, 'up', 150, 300, 'up', 352],
  ['goes above an element at the bottom', {}, 'up', 150, 680, 'down', 542],
  ['goes below an element at the top', {}, 'down', 150, 60, 'up', 112],
  ['covers a tall element in the middle', middle, 'up', 500, 300, 'up', 272],
  ['begins at the top when it is too tall', {}, 'down', 900, 300, 'down', 55],
])('a box %s', (_, look, arrowDirection, height, y, direction, top) => {
  const placed = placeOnScreen({
    ...look,
    arrowDirection,
    insets: { top: 47, bottom: 20 },
    layoutMeasure: { x: 100, y, width: 40, height: 40 },
    tooltipLayoutMeasure: { height },
  });
  const arrowSize = 16;
  expect([placed.arrowDirection, placed.box.top + arrowSize]).toEqual([direction, top]);
});
