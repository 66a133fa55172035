export { EditFeaturedReview } from './EditFeaturedReview';
export { FeaturedReviewSection } from './FeaturedReviewSection';
