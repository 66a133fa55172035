import { Palette } from '@tessel/theme';

const { blue, gray, teal } = Palette;

/** Shapes on a 120 by 120 canvas. The phones' image view takes drawings in base64 alone. */
function portrait(...shapes: [fill: string, path: string][]) {
  const drawing = shapes.map(([fill, path]) => `<path fill="${fill}" d="${path}"/>`).join('');
  return `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 120 120">${drawing}</svg>`,
  )}`;
}

const skin = '#E8B890';
const hair = '#4A3428';

const canvas = 'M0 0h120v120h-120z';
const shoulders = 'M14 120c0 -22 16 -34 46 -34s46 12 46 34z';
const neck = 'M51 68h18v20a9 9 0 0 1 -18 0z';
const face = 'M41 50a19 19 0 0 1 38 0v5a19 21 0 0 1 -38 0z';

export const portraits = {
  male: portrait(
    [blue[10], canvas],
    [blue[60], shoulders],
    [skin, neck],
    [skin, face],
    [hair, 'M39 54c-4 -20 6 -30 21 -30s25 10 21 30c-3 -9 -6 -14 -21 -14s-18 5 -21 14z'],
  ),
  female: portrait(
    [teal[10], canvas],
    [hair, 'M35 94c-5 -12 -3 -24 -3 -40c0 -20 12 -32 28 -32s28 12 28 32c0 16 2 28 -3 40z'],
    [teal[60], shoulders],
    [skin, neck],
    [skin, face],
    [hair, 'M40 56c0 -18 6 -26 20 -26s20 8 20 26c-8 -4 -14 -9 -17 -17c-5 9 -13 15 -23 17z'],
  ),
  neutral: portrait([gray[10], canvas], [gray[40], shoulders], [gray[40], face]),
};
