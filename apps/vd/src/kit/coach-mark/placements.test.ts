import { Dimensions } from 'react-native';
import { getArrowPlacement } from './getArrowPlacement';
import { getTooltipPlacement } from './getTooltipPlacement';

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
