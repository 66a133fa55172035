import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { modalPage } from '@vd/shell/navigation/screenOptions';
import {
  AGENT_RATING_REVIEW,
  AGENT_RATING_REVIEW_DETAIL,
  AGENT_RATING_REVIEW_REPLY,
} from './routes';

const arrDetailNavigationOption = ({ formatMessage }: OptionsContext) => ({
  ...modalPage(),
  title: formatMessage({ id: 'agent_rating_review.detail.title' }),
});

export const ratingRoutes: FeatureRoutes = {
  modals: {
    [AGENT_RATING_REVIEW_DETAIL]: { screen: NotBuiltScreen, options: arrDetailNavigationOption },
    [AGENT_RATING_REVIEW_REPLY]: { screen: NotBuiltScreen },
  },
  main: {
    [AGENT_RATING_REVIEW]: { screen: NotBuiltScreen },
  },
};
