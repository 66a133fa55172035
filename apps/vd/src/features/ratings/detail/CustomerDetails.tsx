import { IconDeskora } from '@vd/kit/icon-font';
import { RatingStarView } from '@vd/kit/rating-star-view';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { timestampDateFormat } from '@vd/shell/utilities/dates';
import { View } from 'react-native';
import type { Review } from '../Review';
import { rateHelper } from './rateHelper';

/** Who has written the review, when, and what it says on the whole. */
export function CustomerDetails({ review }: { review: Review }) {
  const { agentRatingDetailStyle: styles } = useTheme();
  const { formatMessage } = useLocalize();
  const [overall] = review.ratings ?? [];

  return (
    <>
      <View style={styles.section} {...injectViewId('agent-rating-review-detail-customer-view')}>
        <Text type={Text.types.Caption}>
          {formatMessage({ id: 'agent_rating_review.detail.customer' })}
        </Text>
        <View style={styles.customer}>
          <View style={styles.avatar}>
            <IconDeskora name={IconDeskora.icons.Training} style={styles.avatarIcon} />
          </View>
          <Text
            id="agent-rating-review-detail-customer-name"
            type={Text.types.BodyBold1}
            style={styles.name}
            numberOfLines={2}
          >
            {review.customerName ||
              formatMessage({ id: 'agent_rating_review.profile.name.placeholder' })}
          </Text>
        </View>
      </View>
      <View style={styles.section}>
        <Text id="agent-rating-review-detail-received" type={Text.types.Caption}>
          {formatMessage({ id: 'agent_rating_review.detail.date.received' })}
        </Text>
        <Text id="agent-rating-review-detail-received-time" type={Text.types.BodyRegular2}>
          {timestampDateFormat(review.receivedTime)}
        </Text>
      </View>
      <View style={styles.section}>
        <Text id="agent-rating-review-detail-ratings" type={Text.types.H3} role="heading">
          {formatMessage({ id: 'agent_rating_review.detail.overall.ratings' })}
        </Text>
        <RatingStarView
          rating={overall?.rating}
          leftSpacing={12}
          locationdTestId="overall-rating"
          subText={rateHelper(formatMessage, overall?.rating)}
        />
        {overall && (
          <Text id="agent-rating-review-detail-overall-rating" type={Text.types.BodyRegular2}>
            {overall.reviewMessage?.trim()}
          </Text>
        )}
      </View>
    </>
  );
}
