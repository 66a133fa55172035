import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { withHeader } from '@vd/shell/navigation/screenOptions';
import { NOVENTA } from './routes';

export const noventaRoutes: FeatureRoutes = {
  main: {
    [NOVENTA]: {
      screen: lazyScreen(async () => (await import('./Noventa')).Noventa),
      options: ({ formatMessage }) => ({
        ...withHeader,
        title: formatMessage({ id: 'tools.noventa.title' }),
      }),
    },
  },
};
