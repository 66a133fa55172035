import { formatISODateForCurrentLocale } from '@core/i18n';
import type { Review } from '@core/services/marketplace-bff';
import dayjs from 'dayjs';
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
  date: createdAt ? formatISODateForCurrentLocale(createdAt, 'D MMM YYYY', dayjs.locale()) : '',
  reviewText: comment,
  rating: overallRating,
});
