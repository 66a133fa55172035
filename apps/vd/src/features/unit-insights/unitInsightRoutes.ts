import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { UNIT_INSIGHTS } from './routes';

export const unitInsightRoutes: FeatureRoutes = {
  main: {
    [UNIT_INSIGHTS]: { screen: NotBuiltScreen },
  },
};
