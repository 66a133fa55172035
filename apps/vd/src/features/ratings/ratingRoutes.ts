import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import {
  AGENT_RATING_REVIEW,
  AGENT_RATING_REVIEW_DETAIL,
  AGENT_RATING_REVIEW_REPLY,
} from './routes';

export const ratingRoutes: FeatureRoutes = {
  modals: {
    [AGENT_RATING_REVIEW_DETAIL]: { screen: NotBuiltScreen },
    [AGENT_RATING_REVIEW_REPLY]: { screen: NotBuiltScreen },
  },
  main: {
    [AGENT_RATING_REVIEW]: { screen: NotBuiltScreen },
  },
};
