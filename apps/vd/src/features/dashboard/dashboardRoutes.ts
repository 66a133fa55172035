import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { BUY_AD_CREDITS } from './routes';

export const dashboardRoutes: FeatureRoutes = {
  main: {
    [BUY_AD_CREDITS]: { screen: NotBuiltScreen },
  },
};
