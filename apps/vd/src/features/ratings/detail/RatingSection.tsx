import { useNavigation } from '@react-navigation/native';
import { Icon } from '@tessel/icon';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { RatingStarView } from '@vd/kit/rating-star-view';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { GENERIC_INFO_CONTENT } from '@vd/shell/constants/routes';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import type { Review } from '../Review';
import { rateHelper } from './rateHelper';

/** How the client has answered each question. */
export function RatingSection({ review }: { review: Review }) {
  const { agentRatingDetailStyle: styles } = useTheme();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<{ navigate(route: string, params: object): void }>();
  const [, ...questions] = review.ratings ?? [];

  return questions.map(({ identifier, name = '', description, rating }) => (
    <View key={identifier} style={styles.section}>
      <View style={styles.question}>
        <Text type={Text.types.BodyBold2}>{name}</Text>
        <Touchable
          id={`${identifier}-cta`}
          accessibilityLabel={formatMessage(
            { id: 'agent_rating_review.detail.explain' },
            { question: name },
          )}
          hitSlop={12}
          onPress={() =>
            navigation.navigate(GENERIC_INFO_CONTENT, { headerTitle: name, content: description })
          }
        >
          <Icon
            icon={InfoCircleTooltipOutline}
            color="icon/neutral/primary"
            width={16}
            height={16}
          />
        </Touchable>
      </View>
      <RatingStarView
        rating={rating}
        leftSpacing={12}
        locationdTestId="review-detail"
        subText={rateHelper(formatMessage, rating)}
      />
      <View style={styles.divider} />
    </View>
  ));
}
