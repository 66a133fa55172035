import { lazyScreen } from '@core/navigation';
import { PACK_UPGRADE } from '@vd/shell/constants/routes';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { textParam, withHeader } from '@vd/shell/navigation/screenOptions';

export const packageUpgradeRoutes: FeatureRoutes = {
  main: {
    [PACK_UPGRADE]: {
      screen: lazyScreen(
        async () => (await import('./screens/PackUpgradeScreen')).PackUpgradeScreen,
      ),
      options: ({ route }: OptionsContext) => ({
        ...withHeader,
        title: textParam(route, 'headerTitle'),
      }),
    },
  },
};
