import type { Fill } from './ChartOption';

/** One colour for a fill. */
export const solidOf = (fill?: Fill) =>
  typeof fill === 'object' ? fill.colorStops[0]?.color : fill;
