import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { ALLYLOOP_REWARDS } from './routes';

export const rewardRoutes: FeatureRoutes = {
  main: {
    [ALLYLOOP_REWARDS]: { screen: NotBuiltScreen },
  },
};
