export { QualityBadge, type QualityBadgeProps } from './QualityBadge';
