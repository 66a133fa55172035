import { POINTER_HEIGHT, POINTER_OFFSET } from '@tessel/tip';
import { Platform } from '@vd/base/theme/Platform';
import { distanceFromTop, MAX_BOX_WIDTH, type Measures } from './Measures';

/** The arrow stands above the box and takes this much of the column. */
const ARROW_SIZE = 16;
const margin = 8;

const otherSide = { up: 'down', down: 'up' } as const;

/** How far down the box may begin, and the last place that shows all of it. */
function rangeOf({ insets, tooltipLayoutMeasure }: Measures) {
  const { top, bottom = 0 } = insets;
  const first = top + margin - ARROW_SIZE;
  const height = ARROW_SIZE + (tooltipLayoutMeasure?.height ?? 0);
  return { first, last: Math.max(first, Platform.deviceHeight - bottom - margin - height) };
}

/**
 * Where arrow and box stand so that all of the box can be seen: on the other side of the element when
 * there is no room on this one, and over the element when there is none on either.
 */
export function placeOnScreen(measures: Measures) {
  const { first, last } = rangeOf(measures);
  const fits = (placed: Measures) => {
    const { top } = getTooltipPlacement(placed);
    return top >= first && top <= last;
  };
  const { arrowDirection = 'up' } = measures;
  const isUpright = arrowDirection === 'up' || arrowDirection === 'down';
  const turned = isUpright && { ...measures, arrowDirection: otherSide[arrowDirection] };
  const chosen = turned && !fits(measures) && fits(turned) ? turned : measures;
  const { top, left } = getTooltipPlacement(chosen);
  return {
    arrowDirection: chosen.arrowDirection,
    arrow: getArrowPlacement(chosen),
    box: { top: Math.min(Math.max(top, first), last), left },
  };
}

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
