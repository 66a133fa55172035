import { POINTER_OFFSET } from '@vd/kit/pointer-indicator';
import { Platform } from '@vd/shell/theme';
import { distanceFromTop, MAX_BOX_WIDTH, type Measures } from './Measures';

/** Where the box of a coach mark stands on the screen, less the height of the arrow above it. */
export function getTooltipPlacement(measures: Measures) {
  const { insets, layoutMeasure, arrowDirection, customMeasurement, showInMiddle } = measures;
  const { x, y, width, height } = layoutMeasure;
  const room = Platform.deviceWidth - MAX_BOX_WIDTH;
  const middle = (room - 16) / 2;
  const boxHeight = measures.tooltipLayoutMeasure?.height ?? 0;
  const over = y - POINTER_OFFSET - boxHeight;

  switch (arrowDirection) {
    case 'up': {
      if (customMeasurement) {
        return { top: y + distanceFromTop(measures) - POINTER_OFFSET, left: middle };
      }
      const isOnTheRight = x > Platform.deviceWidth / 2;
      return { top: y + height - POINTER_OFFSET, left: isOnTheRight ? room - 24 : middle };
    }
    case 'down':
      if (customMeasurement) return { top: over - 32, left: middle };
      return { top: over + (showInMiddle ? height / 2 : 0), left: middle };
    case 'right':
      return { top: insets.top + 16, left: room - width - 32 + POINTER_OFFSET };
    default:
      return { top: 0, left: 0 };
  }
}
