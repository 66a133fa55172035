import {
  AGENT_PROFILE,
  KELPIO_SCREEN,
  LISTING_OVERVIEW,
  MAIN,
  PACK_UPGRADE,
  WEB_VIEW,
} from '@vd/shell/constants/routes';
import { featureRoutes } from './featureRoutes';
import { NotBuiltScreen } from './NotBuiltScreen';
import { RouteStack } from './RouteStack';
import { MainTabs } from './tabs/MainTabs';

const screen = NotBuiltScreen;

const routes = {
  [MAIN]: { screen: MainTabs },
  ...featureRoutes.main,
  [WEB_VIEW]: { screen },
  [PACK_UPGRADE]: { screen },
  [KELPIO_SCREEN]: { screen },
  [LISTING_OVERVIEW]: { screen },
  [AGENT_PROFILE]: { screen },
};

/** The tabs, and the pages opened from them. */
export const MainStacks = () => <RouteStack routes={routes} initialRouteName={MAIN} />;
