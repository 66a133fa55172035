import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { withHeader } from '@vd/shell/navigation/screenOptions';
import { BUY_AD_CREDITS } from './routes';

export const dashboardRoutes: FeatureRoutes = {
  main: {
    [BUY_AD_CREDITS]: {
      screen: lazyScreen(
        async () =>
          (await import('@vd/features/credits/screens/BuyAdCreditsScreen')).BuyAdCreditsScreen,
      ),
      options: ({ formatMessage }: OptionsContext) => ({
        ...withHeader,
        title: formatMessage({ id: 'menu.buy_credits' }),
      }),
    },
  },
};
