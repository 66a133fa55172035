import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { NOVENTA } from './routes';

export const noventaRoutes: FeatureRoutes = {
  main: {
    [NOVENTA]: { screen: NotBuiltScreen },
  },
};
