import { POINTER_HEIGHT, POINTER_OFFSET } from '@vd/kit/pointer-indicator';
import { distanceFromTop, type Measures } from './Measures';

/** Where the arrow of a coach mark stands on the screen. */
export function getArrowPlacement(measures: Measures) {
  const { insets, layoutMeasure, arrowDirection, customMeasurement, showInMiddle } = measures;
  const { x, y, width, height } = layoutMeasure;
  const left = x - POINTER_HEIGHT + width / 2;
  const over = y + POINTER_HEIGHT - POINTER_OFFSET;

  switch (arrowDirection) {
    case 'up':
      return { top: y + (customMeasurement ? distanceFromTop(measures) : height), left };
    case 'down':
      return customMeasurement
        ? { top: over - 32, left: x + width / 2 }
        : { top: over + (showInMiddle ? height / 2 : 0), left };
    case 'right':
      return { top: insets.top + 16 + 2 * POINTER_HEIGHT, left: x - 17 };
    default:
      return { top: 0, left: 0 };
  }
}
