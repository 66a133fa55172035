import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { card, withoutSwipe } from '@vd/shell/navigation/screenOptions';
import { TRENDWELL_STACK } from './routes';

export const watchlistRoutes: FeatureRoutes = {
  root: {
    [TRENDWELL_STACK]: { screen: NotBuiltScreen, options: { ...card, ...withoutSwipe } },
  },
};
