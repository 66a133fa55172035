export { Badge, type BadgeProps } from './Badge';
export { BadgeCount, type BadgeCountProps } from './BadgeCount';
export { BadgeDot } from './BadgeDot';
export { type BadgeColor, useBadge } from './BadgeProvider';
export { BadgeSmall, type BadgeSmallProps } from './BadgeSmall';
export { type BadgeSmallColor, useBadgeSmall } from './BadgeSmallProvider';
export { formatLabel } from './formatLabel';
