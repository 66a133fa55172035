import { lazyScreen } from '@core/navigation';
import type { Feature } from '@orl/base/navigation/Feature';
import { RouteNames } from '@orl/base/navigation/routeNames';
import { drawerTexts } from './texts';

export const drawer: Feature = {
  texts: drawerTexts,
  pages: {
    [RouteNames.SettingsRouteName]: lazyScreen(
      async () => (await import('./entries/Settings')).Settings,
    ),
  },
};
