import { Platform } from '@vd/base/theme/Platform';

interface Size {
  width: number;
  height: number;
}

/** The target of a tooltip, in the window. */
export interface Target {
  /** Within its parent. */
  x: number;
  pageX: number;
  pageY: number;
}

/** Where a bubble starts from, and how far it slides until it stands above its target. */
export function placeTooltip({ x, pageX, pageY }: Target, bubble: Size) {
  const { SizeScale, deviceWidth } = Platform;
  const inset = SizeScale(50);
  const left = Math.max(inset, x);
  const isAtEdge = left === inset || left + bubble.width > deviceWidth - inset;
  const translateX = isAtEdge ? inset / 2 : 0;
  const translateY = pageY - bubble.height - SizeScale(18) / 2;

  const margin = SizeScale(8);
  const lastLeft = deviceWidth - margin - bubble.width;
  const end = Math.max(margin, Math.min(pageX - inset / 2, lastLeft));
  return { left: end - translateX, translateX, translateY };
}
