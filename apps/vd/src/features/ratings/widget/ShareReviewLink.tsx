import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { AGENT_FEEDBACK_DASHBOARD, AGENT_FEEDBACK_SHARE } from '../events';
import { useShareFeedback } from '../sharing/useShareFeedback';
import { useFeedbackAnalytics } from '../useFeedbackAnalytics';

export interface ShareReviewLinkProps {
  id?: string;
  data?: { title?: string; description?: string; cta?: string };
}

/** Hands the page where clients write reviews to another app. */
export function ShareReviewLink({ id, data = {} }: ShareReviewLinkProps) {
  const { title, description, cta } = data;
  const { ratingWidget } = useTheme();
  const { share } = useShareFeedback();
  const sendAnalytics = useFeedbackAnalytics();

  const shareLink = () => {
    sendAnalytics(
      AGENT_FEEDBACK_DASHBOARD,
      { share_source: 'home-share-arr', screen_name: 'Dashboard' },
      AGENT_FEEDBACK_SHARE,
    );
    share(cta);
  };

  return (
    <View style={ratingWidget.share}>
      <View style={ratingWidget.content}>
        <Text type={Text.types.BodyBold2}>{title}</Text>
        <Text type={Text.types.BodyRegular3}>{description}</Text>
      </View>
      <Touchable
        id={`${id}.cta`}
        accessibilityLabel={title}
        withThrottle
        style={ratingWidget.shareButton}
        onPress={shareLink}
      >
        <IconDeskora name={IconDeskora.icons.Share} style={ratingWidget.shareIcon} />
      </Touchable>
    </View>
  );
}
