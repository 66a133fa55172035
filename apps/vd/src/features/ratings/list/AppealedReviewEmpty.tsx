import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { LearnMoreLink } from './LearnMoreLink';

/** Stands where the appealed reviews would. */
export function AppealedReviewEmpty() {
  const { reviewsEmpty } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={reviewsEmpty.container}>
      <Text type={Text.types.BodyRegular2}>
        {formatMessage({ id: 'agent_rating_review.empty.appealed' })}
      </Text>
      <LearnMoreLink />
    </View>
  );
}
