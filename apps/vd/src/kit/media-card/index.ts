export { MediaCard, type MediaCardProps } from './MediaCard';
export { MediaCardContent, type MediaCardContentProps } from './MediaCardContent';
