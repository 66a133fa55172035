export { HideReviewIcon } from './HideReviewIcon';
export { ThumbsUp } from './ThumbsUp';
