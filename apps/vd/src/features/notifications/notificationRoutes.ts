import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { withHeader } from '@vd/shell/navigation/screenOptions';
import { NOTIFICATION_CENTER } from './routes';

export const notificationRoutes: FeatureRoutes = {
  main: {
    [NOTIFICATION_CENTER]: {
      screen: lazyScreen(
        async () => (await import('./screens/NotificationCenterScreen')).NotificationCenterScreen,
      ),
      options: ({ formatMessage }: OptionsContext) => ({
        ...withHeader,
        title: formatMessage({ id: 'menu.notifications' }),
      }),
    },
  },
};
