import { HideReviewIcon } from '@vd/artwork/feedback/HideReviewIcon';
import { RatingStarView } from '@vd/kit/rating-star-view';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { timestampDateFormat } from '@vd/shell/utilities/dates';
import { View } from 'react-native';
import type { Review } from '../Review';
import { getInitials } from './getInitials';
import { ReplyView } from './ReplyView';

interface Props
  extends Pick<Review, 'customerName' | 'receivedTime' | 'importedReviewMeta' | 'replies'> {
  cardId: Review['recordId'];
  overallRating?: number;
  reviewMessage?: string;
  /** Says that visitors do not see the review. */
  isApproved?: boolean;
  onPress: () => void;
}

/** A review in short. */
export function RatingCardView({
  cardId,
  customerName,
  overallRating,
  receivedTime,
  reviewMessage,
  isApproved,
  importedReviewMeta,
  replies,
  onPress,
}: Props) {
  const { reviewCard } = useTheme();
  const { formatMessage } = useLocalize();
  const [reply] = replies ?? [];

  return (
    <Touchable
      id={`agent-rating-review-card-${cardId}`}
      style={reviewCard.container}
      onPress={onPress}
    >
      {isApproved && (
        <View style={reviewCard.notice}>
          <HideReviewIcon />
          <Text id="agent-rating-review-card-hide-review" type={Text.types.Caption}>
            {formatMessage({ id: 'agent_rating_review.review.hidden' })}
          </Text>
        </View>
      )}
      <View style={reviewCard.header}>
        <View style={reviewCard.badge}>
          <Text type={Text.types.BodyBold2}>{getInitials(customerName)}</Text>
        </View>
        <View style={reviewCard.headerText}>
          <Text id="agent-rating-review-name" type={Text.types.BodyBold2} numberOfLines={1}>
            {(
              customerName || formatMessage({ id: 'agent_rating_review.customer_name.default' })
            ).trim()}
          </Text>
          <View style={reviewCard.rating}>
            <RatingStarView
              rating={overallRating}
              starSize={10}
              leftSpacing={6}
              locationdTestId="review-list"
            />
            {!!receivedTime && (
              <Text id="agent-rating-review-date" type={Text.types.Caption}>
                {timestampDateFormat(receivedTime)}
              </Text>
            )}
          </View>
        </View>
      </View>
      {importedReviewMeta && (
        <Text id="agent-rating-review-agency-name" type={Text.types.Caption}>
          {formatMessage(
            { id: 'agent_rating_review.review.provided_by' },
            { agencyName: importedReviewMeta.agency?.displayName ?? '' },
          )}
        </Text>
      )}
      <Text id="agent-rating-review-description" type={Text.types.BodyRegular2} numberOfLines={2}>
        {reviewMessage}
      </Text>
      {reply && <ReplyView item={reply} />}
    </Touchable>
  );
}
