import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { ACCOUNT_SETTINGS, EDIT_PROFILE, EDIT_STREET_ADDRESS } from './routes';

export const profileRoutes: FeatureRoutes = {
  main: {
    [EDIT_PROFILE]: { screen: NotBuiltScreen },
    [EDIT_STREET_ADDRESS]: { screen: NotBuiltScreen },
    [ACCOUNT_SETTINGS]: { screen: NotBuiltScreen },
  },
};
