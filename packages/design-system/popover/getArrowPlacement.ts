import type { ViewStyle } from 'react-native';
import { clamp } from './clamp';
import { POINTER_HEIGHT, POINTER_WIDTH } from './constants';
import { type BoxSize, type getPopoverPlacement, sizeOf } from './getPopoverPlacement';
import type { Measure } from './Measure';

/** How far the pointer reaches out of the box, its outline included. */
const OUTSIDE = -9;
const CORNER_DISTANCE = 12;

/** Where the pointer stands at its box: opposite the middle of the anchor, clear of the corners. */
export function getArrowPlacement({
  placement,
  layoutMeasure: anchor,
  finalPopoverPlacement,
  popoverLayoutMeasure,
}: {
  placement: string;
  layoutMeasure: Measure;
  finalPopoverPlacement: ReturnType<typeof getPopoverPlacement>;
  popoverLayoutMeasure?: BoxSize;
}): ViewStyle {
  const box = sizeOf(popoverLayoutMeasure);
  const left = clamp(
    anchor.x + anchor.width / 2 - finalPopoverPlacement.left - POINTER_WIDTH / 2,
    CORNER_DISTANCE,
    box.width - CORNER_DISTANCE - POINTER_WIDTH,
  );
  const top = clamp(
    anchor.y + anchor.height / 2 - finalPopoverPlacement.top - POINTER_HEIGHT / 2,
    CORNER_DISTANCE,
    box.height - CORNER_DISTANCE - POINTER_HEIGHT,
  );
  const places: Partial<Record<string, ViewStyle>> = {
    top: { bottom: OUTSIDE, left },
    bottom: { top: OUTSIDE, left },
    left: { right: OUTSIDE, top },
    right: { left: OUTSIDE, top },
  };
  return places[placement.split('-')[0] ?? ''] ?? {};
}
