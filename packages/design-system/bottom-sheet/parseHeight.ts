import { finalHeight } from './constants';

/** Points, or a share of the window such as "50%". Any other text is no height. */
export function parseHeight(height: number | string) {
  if (typeof height === 'number') return height;
  return height.endsWith('%') ? (finalHeight * (Number.parseFloat(height) || 0)) / 100 : 0;
}
