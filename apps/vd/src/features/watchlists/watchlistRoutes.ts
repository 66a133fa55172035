import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { card, withoutSwipe } from '@vd/shell/navigation/screenOptions';
import { TRENDWELL_STACK } from './routes';

export const watchlistRoutes: FeatureRoutes = {
  root: {
    [TRENDWELL_STACK]: {
      screen: lazyScreen(async () => (await import('./TrendwellStack')).TrendwellStack),
      options: { ...card, ...withoutSwipe },
    },
  },
};
