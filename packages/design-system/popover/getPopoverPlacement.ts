import { Dimensions } from 'react-native';
import { clamp } from './clamp';
import { MAX_BOX_WIDTH, POINTER_HEIGHT } from './constants';
import type { Measure } from './Measure';

const WINDOW_MARGIN = 16;
const ALIGNMENT_INSET = 12;
const { width: windowWidth, height: windowHeight } = Dimensions.get('window');

export const MAX_BOX_HEIGHT = windowHeight - 2 * WINDOW_MARGIN;

type Corner = { top: number; left: number };
type ByName<Value> = Partial<Record<string, Value>>;

export type BoxSize = Pick<Measure, 'width' | 'height'>;

/** The box as it is, or as wide as it may be while nobody has measured it. */
export const sizeOf = (box?: BoxSize) => box ?? { width: MAX_BOX_WIDTH, height: 0 };

/** Where the box stands in the window: on one side of its anchor, and whole. */
export function getPopoverPlacement({
  placement,
  layoutMeasure: anchor,
  popoverLayoutMeasure,
}: {
  /** A side of the anchor, and how the box lines up with it: "bottom-center", "left-start". */
  placement: string;
  layoutMeasure: Measure;
  popoverLayoutMeasure?: BoxSize;
}) {
  const [direction = '', alignment = ''] = placement.split('-');
  const box = sizeOf(popoverLayoutMeasure);
  const right = anchor.x + anchor.width;
  const bottom = anchor.y + anchor.height;

  const lefts: ByName<number> = {
    start: anchor.x + ALIGNMENT_INSET,
    end: right - box.width - ALIGNMENT_INSET,
  };
  const tops: ByName<number> = {
    start: bottom - box.height + ALIGNMENT_INSET,
    end: anchor.y - ALIGNMENT_INSET,
  };
  const left = lefts[alignment] ?? anchor.x + (anchor.width - box.width) / 2;
  const top = tops[alignment] ?? anchor.y + (anchor.height - box.height) / 2;

  const corners: ByName<Corner> = {
    top: { top: anchor.y - box.height - POINTER_HEIGHT, left },
    bottom: { top: bottom + POINTER_HEIGHT, left },
    left: { top, left: anchor.x - box.width - POINTER_HEIGHT },
    right: { top, left: right + POINTER_HEIGHT },
  };
  const corner = corners[direction] ?? { top: 0, left: 0 };

  return {
    top: clamp(corner.top, WINDOW_MARGIN, windowHeight - box.height - WINDOW_MARGIN),
    left: clamp(corner.left, WINDOW_MARGIN, windowWidth - box.width - WINDOW_MARGIN),
    direction,
  };
}
