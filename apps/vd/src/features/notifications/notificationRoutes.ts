import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { NOTIFICATION_CENTER } from './routes';

export const notificationRoutes: FeatureRoutes = {
  main: {
    [NOTIFICATION_CENTER]: { screen: NotBuiltScreen },
  },
};
