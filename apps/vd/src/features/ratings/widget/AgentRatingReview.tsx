import { useLocalize } from '@vd/base/locale/useLocalize';
import { openLink } from '@vd/base/navigation/openLink';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useIsAgentRatingAvailable } from '@vd/domain/availability';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { WidgetSection } from '@vd/domain/home/WidgetSection';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { RatingStarView } from '../components/RatingStarView';
import { AGENT_FEEDBACK_DASHBOARD, AGENT_FEEDBACK_SHARE } from '../events';
import { useFeedbackAnalytics } from '../useFeedbackAnalytics';
import { useShareFeedback } from '../useShareFeedback';

type Props = WidgetProps<{
  reviews: ReviewsProps['data'];
  shareReviewLink: ShareReviewLinkProps['data'];
}>;

/** How clients rate the agent, and a link to ask them for more. */
export const AgentRatingReview = observer(({ id, title, data }: Props) => {
  const { showARRNewTag } = useIsAgentRatingAvailable();
  return (
    <WidgetSection id={id} title={title} action={showARRNewTag && <NewTag />}>
      <Reviews id={id} data={data?.reviews} />
      <ShareReviewLink id={id} data={data?.shareReviewLink} />
    </WidgetSection>
  );
});

interface ReviewsProps {
  id?: string;
  data?: {
    averageRating?: number;
    averageOutOf?: number;
    /** How many there are, in words. */
    reviewsReceived?: string;
    cta?: string;
  };
}

/** The average rating, which leads to the reviews. */
function Reviews({ id, data = {} }: ReviewsProps) {
  const { ratingWidget } = useTheme();
  const { agentRatingReview } = useStore();
  const { averageRating, averageOutOf, reviewsReceived, cta = '' } = data;

  const openReviews = () => {
    agentRatingReview.resetFilter(); // the number is that of all reviews
    openLink(cta, undefined, { entrySource: 'home-review' });
  };

  return (
    <Touchable id={`${id}.cta`} style={ratingWidget.reviews} onPress={openReviews}>
      <View style={ratingWidget.content}>
        <Text type={Text.types.H1}>
          {averageRating}
          <Text type={Text.types.SectionLabel}>{`/${averageOutOf ?? ''}`}</Text>
        </Text>
        <View style={ratingWidget.row}>
          <RatingStarView
            rating={averageRating}
            starSize={10}
            leftSpacing={7}
            locationdTestId="dashboard"
          />
          <Text type={Text.types.SectionLabel}>{reviewsReceived}</Text>
        </View>
      </View>
      <IconDeskora name={IconDeskora.icons.ChevronRight} style={ratingWidget.chevron} />
    </Touchable>
  );
}

interface ShareReviewLinkProps {
  id?: string;
  data?: { title?: string; description?: string; cta?: string };
}

/** Hands the page where clients write reviews to another app. */
function ShareReviewLink({ id, data = {} }: ShareReviewLinkProps) {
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

function NewTag() {
  const { ratingWidget } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={ratingWidget.newTag} {...injectViewId('new-tag')}>
      <Text type={Text.types.Tag}>{formatMessage({ id: 'common.new' })}</Text>
    </View>
  );
}
