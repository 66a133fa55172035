import { useNavigation } from '@react-navigation/native';
import { useStore } from '@vd/shell/hooks';
import { AGENT_FEEDBACK_SHOW_REVIEW } from '../events';
import type { Review } from '../Review';
import { AGENT_RATING_REVIEW_DETAIL } from '../routes';
import { useFeedbackAnalytics } from '../useFeedbackAnalytics';
import { formatDateTo } from './formatDateTo';

/** Shows the whole of a review that stands at a place of the list. */
export function useOpenReview() {
  const { agentRatingReview, appState } = useStore();
  const navigation = useNavigation<{ navigate(route: string, params: object): void }>();
  const sendAnalytics = useFeedbackAnalytics();

  return (review: Review, position: number) => {
    const { locale } = appState;
    const [overall, ...questions] = review.ratings ?? [];
    agentRatingReview.openedReview = review;
    agentRatingReview.setCurrentPageNumber(position);
    navigation.navigate(AGENT_RATING_REVIEW_DETAIL, { recordId: review.recordId });
    sendAnalytics(AGENT_FEEDBACK_SHOW_REVIEW, {
      screen_name: 'ARR Reviews',
      review_by: review.customerId,
      receive_date: formatDateTo(review.receivedTime, locale),
      rating: agentRatingReview.agentReviewOverview?.responseData?.averageRating,
      question_1: questions[0]?.rating,
      question_2: questions[1]?.rating,
      question_3: questions[2]?.rating,
      question_4: questions[3]?.rating,
      question_5: overall?.reviewMessage,
      appeal_date: formatDateTo(review.challengedTime, locale),
      reply_date: formatDateTo(review.replies?.[0]?.replyDate, locale),
    });
  };
}
