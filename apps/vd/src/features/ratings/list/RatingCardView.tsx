import { Avatar } from '@tessel/avatar';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { timestampDateFormat } from '@vd/base/utilities/dates/shortDates';
import type { Reply, Review } from '@vd/domain/ratings/Review';
import { useStore } from '@vd/domain/useStore';
import { HideReviewIcon } from '@vd/kit/artwork/feedback/HideReviewIcon';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { RatingStarView } from '../components/RatingStarView';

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

/** Of the first two words of a name; "R", for a reviewer, when there is none. */
export const getInitials = (name?: string) =>
  name
    ? name
        .trim()
        .split(/\s/)
        .slice(0, 2)
        .map(([letter = '']) => letter.toUpperCase())
        .join('')
    : 'R';

/** The beginning of what the agent has answered. */
const ReplyView = observer(({ item: { reply, replyDate } }: { item: Reply }) => {
  const { reviewReply } = useTheme();
  const { photo } = useStore().profile.profileData;
  return (
    <View style={reviewReply.container} {...injectViewId('agent-profile-view')}>
      <Avatar size="xs" src={photo?.[0]} testID="agent-profile-image" />
      <View style={reviewReply.content}>
        <Text id="agent-profile-reply-date" type={Text.types.Caption}>
          {`•  ${timestampDateFormat(replyDate) ?? ''}`}
        </Text>
        <Text id="agent-profile-reply-text" type={Text.types.BodyRegular2} numberOfLines={2}>
          {reply}
        </Text>
      </View>
    </View>
  );
});
