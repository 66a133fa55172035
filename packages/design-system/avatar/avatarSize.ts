/**
 * Keeps the measures of each avatar size in one table, from which the size names and the helpers
 * are derived. A `badge` of 0 means no badge.
 */
const sizes = {
  xs: { side: 32, rectangleWidth: 42, icon: 16, badge: 0 },
  sm: { side: 48, rectangleWidth: 63, icon: 20, badge: 16 },
  md: { side: 64, rectangleWidth: 83.2, icon: 24, badge: 16 },
  lg: { side: 72, rectangleWidth: 94, icon: 32, badge: 24 },
  xl: { side: 120, rectangleWidth: 157, icon: 40, badge: 32 },
};

export type AvatarSize = keyof typeof sizes;
export type AvatarShape = 'round' | 'rectangle' | 'square';
export type Box = { width: number; height: number };

export const iconSize = (size: AvatarSize) => sizes[size].icon;
export const badgeSize = (size: AvatarSize) => sizes[size].badge;

/**
 * Only the width depends on the shape: 'md' is 83.2 by 64 as a rectangle and 64 by 64 otherwise.
 */
export function boxSize(size: AvatarSize, shape: AvatarShape): Box {
  const { side, rectangleWidth } = sizes[size];
  return { width: shape === 'rectangle' ? rectangleWidth : side, height: side };
}
