import { Button } from '@vd/kit/button';
import { Text } from '@vd/kit/text';
import { Icons } from '@vd/shell/constants/Icons';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { AGENT_FEEDBACK_SHARE } from '../events';
import { useShareFeedback } from '../sharing/useShareFeedback';
import { useFeedbackAnalytics } from '../useFeedbackAnalytics';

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
