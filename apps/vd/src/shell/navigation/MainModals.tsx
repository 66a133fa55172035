import {
  CHANGE_LANGUAGE,
  DROPDOWN,
  GENERIC_INFO_CONTENT,
  MAIN,
  MODAL_WEB_VIEW,
} from '@vd/shell/constants/routes';
import { featureRoutes } from './featureRoutes';
import { MainStacks } from './MainStacks';
import { NotBuiltScreen } from './NotBuiltScreen';
import { RouteStack } from './RouteStack';

const screen = NotBuiltScreen;

const routes = {
  [MAIN]: { screen: MainStacks },
  ...featureRoutes.modals,
  [MODAL_WEB_VIEW]: { screen },
  [CHANGE_LANGUAGE]: { screen },
  [GENERIC_INFO_CONTENT]: { screen },
  [DROPDOWN]: { screen },
};

/** The main stack, and the screens that cover it as a whole. */
export const MainModals = () => (
  <RouteStack routes={routes} initialRouteName={MAIN} screenOptions={{ headerShown: false }} />
);
