import { lazyScreen } from '@core/navigation';
import type { Feature } from '@orl/base/navigation/Feature';
import { RouteNames } from '@orl/base/navigation/routeNames';

export const errorList: Feature = {
  screens: {
    [RouteNames.ErrorListRouteName]: {
      screen: lazyScreen(async () => (await import('./ErrorList')).ErrorList),
    },
  },
};
