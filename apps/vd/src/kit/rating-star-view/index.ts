export { RatingStarView, type RatingStarViewProps } from './RatingStarView';
