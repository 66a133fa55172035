import { centred, cropRectangle, fillingScale } from './cropGeometry';

const display = { width: 400, height: 300 };
const image = { width: 4000, height: 2000 };
const fitted = { x: 0, y: 50, width: 400, height: 200 };
const whole = { x: 0, y: 0, ...display };
const still = { scale: 1, translateX: 0, translateY: 0 };

test.each([
  [
    'a zoomed picture',
    { x: 100, y: 50, width: 200, height: 200 },
    { ...still, scale: 2 },
    [1500, 500, 1000, 1000],
  ],
  [
    'a frame larger than the picture',
    whole,
    { ...still, translateX: -30, translateY: 10 },
    [0, 0, 4000, 2000],
  ],
  [
    'a frame over the edge',
    { x: 300, y: 100, width: 200, height: 100 },
    still,
    [2000, 500, 2000, 1000],
  ],
  [
    'a moved picture',
    { x: 100, y: 100, width: 100, height: 100 },
    { ...still, translateX: 50 },
    [500, 500, 1000, 1000],
  ],
])('%s is cut where the frame shows it', (_, frame, zoom, [x, y, width, height]) => {
  expect(cropRectangle(frame, display, fitted, zoom, image)).toEqual({ x, y, width, height });
});

test('the frame lies in the middle, and the picture begins by filling it', () => {
  const frame = centred(display, 1, 20);
  expect(frame).toEqual({ x: 70, y: 20, width: 260, height: 260 });
  expect(fillingScale(frame, fitted)).toBe(1.3);
});
