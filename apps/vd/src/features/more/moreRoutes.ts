import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes, OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import { ACCOUNT_SETTINGS } from '@vd/base/navigation/routes';
import { withHeader } from '@vd/kit/navigation/screenOptions';

const accountOptions = ({ formatMessage }: OptionsContext) => ({
  ...withHeader,
  title: formatMessage({ id: 'menu.account' }),
});

export const moreRoutes = {
  main: {
    [ACCOUNT_SETTINGS]: {
      screen: lazyScreen(
        async () => (await import('./screens/AccountSettingsMoreScreen')).AccountSettingsMoreScreen,
      ),
      options: accountOptions,
    },
  },
} satisfies FeatureRoutes;
