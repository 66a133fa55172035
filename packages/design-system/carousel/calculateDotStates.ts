import { DotSize, DotType, MAX_VISIBLE_DOTS } from './constants';

export type DotState = { key: number; pageIndex: number; type: DotType; size: DotSize };

/** Whether a dot is at the edge of the window that `currentIndex` shows, or outside of it. */
function isSmall(pageIndex: number, totalCount: number, currentIndex: number) {
  if (totalCount <= MAX_VISIBLE_DOTS) return false;
  if (currentIndex <= 2) return pageIndex >= MAX_VISIBLE_DOTS - 1;
  if (currentIndex >= totalCount - 3) return pageIndex <= totalCount - MAX_VISIBLE_DOTS;
  return Math.abs(pageIndex - currentIndex) >= 3;
}

export const calculateDotStates = (totalCount: number, currentIndex: number): DotState[] =>
  Array.from({ length: totalCount }, (_, pageIndex) => {
    const dot = { key: pageIndex, pageIndex };
    if (pageIndex === currentIndex) return { ...dot, type: DotType.Active, size: DotSize.Regular };
    return isSmall(pageIndex, totalCount, currentIndex)
      ? { ...dot, type: DotType.Small, size: DotSize.Small }
      : { ...dot, type: DotType.Inactive, size: DotSize.Regular };
  });
