import { Platform } from '@vd/shell/theme';
import { getArrowPlacement } from './getArrowPlacement';
import { getTooltipPlacement } from './getTooltipPlacement';
import type { Measures } from './Measures';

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
