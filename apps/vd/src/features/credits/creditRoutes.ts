import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes, OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import { BUY_AD_CREDITS } from '@vd/base/navigation/routes';
import { withHeader } from '@vd/kit/navigation/screenOptions';

export const creditRoutes = {
  main: {
    [BUY_AD_CREDITS]: {
      screen: lazyScreen(
        async () => (await import('./screens/BuyAdCreditsScreen')).BuyAdCreditsScreen,
      ),
      options: ({ formatMessage }: OptionsContext) => ({
        ...withHeader,
        title: formatMessage({ id: 'menu.buy_credits' }),
      }),
    },
  },
} satisfies FeatureRoutes;
