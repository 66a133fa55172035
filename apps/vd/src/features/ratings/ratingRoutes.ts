import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes, OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import {
  AGENT_RATING_REVIEW,
  AGENT_RATING_REVIEW_DETAIL,
  AGENT_RATING_REVIEW_REPLY,
} from '@vd/base/navigation/routes';
import { modalPage, textParam, withHeader } from '@vd/kit/navigation/screenOptions';

const reviewsOptions = ({ formatMessage }: OptionsContext) => ({
  ...withHeader,
  title: formatMessage({ id: 'agent_rating_review.empty.faq' }),
});

const arrDetailNavigationOption = ({ formatMessage }: OptionsContext) => ({
  ...modalPage(),
  title: formatMessage({ id: 'agent_rating_review.detail.title' }),
});

const replyOptions = ({ route }: OptionsContext) => ({
  ...modalPage(),
  title: textParam(route, 'headerTitle'),
});

export const ratingRoutes = {
  modals: {
    [AGENT_RATING_REVIEW_DETAIL]: {
      screen: lazyScreen(
        async () =>
          (await import('./detail/AgentRatingReviewDetailScreen')).AgentRatingReviewDetailScreen,
      ),
      options: arrDetailNavigationOption,
    },
    [AGENT_RATING_REVIEW_REPLY]: {
      screen: lazyScreen(
        async () =>
          (await import('./reply/AgentRatingReviewReplyScreen')).AgentRatingReviewReplyScreen,
      ),
      options: replyOptions,
    },
  },
  main: {
    [AGENT_RATING_REVIEW]: {
      screen: lazyScreen(
        async () => (await import('./list/AgentRatingReviewScreen')).AgentRatingReviewScreen,
      ),
      options: reviewsOptions,
    },
  },
} satisfies FeatureRoutes;
