import { lazyScreen } from '@core/navigation';
import {
  AGENT_PROFILE,
  KELPIO_SCREEN,
  LISTING_OVERVIEW,
  MAIN,
  WEB_VIEW,
} from '@vd/base/navigation/routes';
import { webPage } from '@vd/domain/web-page/webPage';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { featureRoutes } from './featureRoutes';
import { MainTabs } from './tabs/MainTabs';

const routes = {
  [MAIN]: { screen: MainTabs },
  ...featureRoutes.main,
  [WEB_VIEW]: webPage,
  [KELPIO_SCREEN]: {
    screen: lazyScreen(
      async () => (await import('@vd/app/mounts/VdKelpioNavigator')).VdKelpioNavigator,
    ),
  },
  [LISTING_OVERVIEW]: {
    screen: lazyScreen(
      async () =>
        (await import('@vd/app/mounts/VdListingOverviewNavigator')).VdListingOverviewNavigator,
    ),
  },
  [AGENT_PROFILE]: {
    screen: lazyScreen(
      async () => (await import('@vd/app/mounts/VdAgentNavigator')).VdAgentNavigator,
    ),
  },
};

/** The tabs, and the pages opened from them. */
export const MainStacks = () => <RouteStack routes={routes} initialRouteName={MAIN} />;
