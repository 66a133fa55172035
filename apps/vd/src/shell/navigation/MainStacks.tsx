import { lazyScreen } from '@core/navigation';
import {
  AGENT_PROFILE,
  KELPIO_SCREEN,
  LISTING_OVERVIEW,
  MAIN,
  WEB_VIEW,
} from '@vd/shell/constants/routes';
import { webPage } from '@vd/shell/web-screen/webPage';
import { featureRoutes } from './featureRoutes';
import { RouteStack } from './RouteStack';
import { MainTabs } from './tabs/MainTabs';

const routes = {
  [MAIN]: { screen: MainTabs },
  ...featureRoutes.main,
  [WEB_VIEW]: webPage,
  [KELPIO_SCREEN]: {
    screen: lazyScreen(
      async () => (await import('../feature-mounts/VdKelpioNavigator')).VdKelpioNavigator,
    ),
  },
  [LISTING_OVERVIEW]: {
    screen: lazyScreen(
      async () =>
        (await import('../feature-mounts/VdListingOverviewNavigator')).VdListingOverviewNavigator,
    ),
  },
  [AGENT_PROFILE]: {
    screen: lazyScreen(
      async () => (await import('../feature-mounts/VdAgentNavigator')).VdAgentNavigator,
    ),
  },
};

/** The tabs, and the pages opened from them. */
export const MainStacks = () => <RouteStack routes={routes} initialRouteName={MAIN} />;
