import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';
import { AGENT_FEEDBACK_SHARE } from '../events';
import { useFeedbackAnalytics } from '../useFeedbackAnalytics';
import { useShareFeedback } from '../useShareFeedback';

/** Lets the agent ask clients for reviews. */
export function RequestReview() {
  const { requestReview } = useTheme();
  const { formatMessage } = useLocalize();
  const { handleShareButtonOnPress } = useShareFeedback();
  const sendAnalytics = useFeedbackAnalytics();

  const ask = () => {
    sendAnalytics(
      AGENT_FEEDBACK_SHARE,
      { screen_name: 'ARR Dashboard', share_source: 'dash-share-bottom' },
      AGENT_FEEDBACK_SHARE,
    );
    void handleShareButtonOnPress();
  };

  return (
    <View style={requestReview.container}>
      <Text type={Text.types.Title}>
        {formatMessage({ id: 'agent_rating_review.share.title' })}
      </Text>
      <Text type={Text.types.BodyRegular2}>
        {formatMessage({ id: 'agent_rating_review.share.desc' })}
      </Text>
      <Button
        id="request-review"
        style={requestReview.button}
        icon={{ name: Icons.Share }}
        title={{ name: formatMessage({ id: 'agent_rating_review.empty.share' }) }}
        withThrottle
        onPress={ask}
      />
    </View>
  );
}
