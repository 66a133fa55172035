import { lazyScreen } from '@core/navigation';
import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { withHeader } from '@vd/shell/navigation/screenOptions';
import { ACCOUNT_SETTINGS, EDIT_PROFILE, EDIT_STREET_ADDRESS } from './routes';

const accountOptions = ({ formatMessage }: OptionsContext) => ({
  ...withHeader,
  title: formatMessage({ id: 'menu.account' }),
});

export const profileRoutes: FeatureRoutes = {
  main: {
    [EDIT_PROFILE]: { screen: NotBuiltScreen },
    [EDIT_STREET_ADDRESS]: { screen: NotBuiltScreen },
    [ACCOUNT_SETTINGS]: {
      screen: lazyScreen(
        async () => (await import('./screens/AccountSettingsMoreScreen')).AccountSettingsMoreScreen,
      ),
      options: accountOptions,
    },
  },
};
