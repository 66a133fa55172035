import { formatDay } from '@core/i18n/format';
import type { Review } from '@core/services/marketplace-bff';
import type { ReviewItem } from './FeaturedReviewItem';

export const reviewItemOf = ({
  id,
  title,
  comment,
  overallRating,
  createdAt,
}: Review): ReviewItem => ({
  id,
  title,
  // Without its day a review would have been written today.
  date: createdAt ? formatDay(createdAt) : '',
  reviewText: comment,
  rating: overallRating,
});
