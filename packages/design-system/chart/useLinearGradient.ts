import type { LinearGradientFill } from './ChartOption';

const verticalGradient = (top: string, bottom: string): LinearGradientFill => ({
  type: 'linear',
  x: 0,
  y: 0,
  x2: 0,
  y2: 1,
  colorStops: [
    { offset: 0, color: top },
    { offset: 1, color: bottom },
  ],
});

/** Makes fills that change from one colour at the top to another at the bottom. */
export const useLinearGradient = () => verticalGradient;
