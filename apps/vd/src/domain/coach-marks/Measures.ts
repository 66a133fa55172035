import type { Measure } from '@tessel/popover';

/** What the places of a coach mark depend on. */
export interface Measures {
  insets: { top: number; bottom?: number };
  /** The element that it points at. */
  layoutMeasure: Measure;
  /** Where the arrow points. */
  arrowDirection?: 'up' | 'down' | 'left' | 'right';
  /** The box keeps a fixed distance from the top of the element. */
  customMeasurement?: boolean;
  /** The arrow points at the middle of the element. */
  showInMiddle?: boolean;
  /** The box, once it is laid out. */
  tooltipLayoutMeasure?: { height: number };
}

export const MAX_BOX_WIDTH = 288;

/** From the top of the element, for a coach mark that is measured by it. */
export const distanceFromTop = ({ layoutMeasure, showInMiddle }: Measures) =>
  showInMiddle ? layoutMeasure.height / 2 : 60 + MAX_BOX_WIDTH / 2;
