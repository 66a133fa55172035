import { lazyScreen } from '@core/navigation';
import {
  CHANGE_LANGUAGE,
  DROPDOWN,
  GENERIC_INFO_CONTENT,
  MAIN,
  MODAL_WEB_VIEW,
} from '@vd/shell/constants/routes';
import { BottomSheetDestination } from '@vd/shell/overlays/bottom-sheet/BottomSheetDestination';
import { hasStackHeader } from '@vd/shell/web-screen/hasStackHeader';
import { webPage } from '@vd/shell/web-screen/webPage';
import { featureRoutes } from './featureRoutes';
import { MainStacks } from './MainStacks';
import { RouteStack } from './RouteStack';
import type { OptionsContext, Routes } from './Routes';
import { modalPage, textParam, withoutSwipe } from './screenOptions';

const SelectionListScreen = lazyScreen(
  async () => (await import('@vd/shell/selection-list/SelectionListScreen')).SelectionListScreen,
);

const GenericInfoContentScreen = lazyScreen(
  async () => (await import('@vd/kit/info-screens')).GenericInfoContentScreen,
);

const titledPage = (route: OptionsContext['route']) => ({
  ...modalPage(),
  title: textParam(route, 'headerTitle'),
});

const dropdownNavigationOptions = ({ route }: OptionsContext) => titledPage(route);

const changeLanguageNavigationOptions = ({ formatMessage }: OptionsContext) => ({
  ...modalPage(),
  title: formatMessage({ id: 'login.change_language' }),
});

const webviewNavigationOption = ({ route }: OptionsContext) => ({
  ...titledPage(route),
  ...withoutSwipe,
  headerShown: hasStackHeader(route.params),
});

const genericInfoNavigationOption = ({ route }: OptionsContext) => ({
  ...modalPage('back-button'),
  ...withoutSwipe,
  title: textParam(route, 'headerTitle'),
});

const routes: Routes = {
  [MAIN]: { screen: MainStacks },
  ...featureRoutes.modals,
  [MODAL_WEB_VIEW]: { screen: webPage.screen, options: webviewNavigationOption },
  [CHANGE_LANGUAGE]: { screen: SelectionListScreen, options: changeLanguageNavigationOptions },
  [DROPDOWN]: { screen: SelectionListScreen, options: dropdownNavigationOptions },
  [GENERIC_INFO_CONTENT]: {
    screen: GenericInfoContentScreen,
    options: genericInfoNavigationOption,
  },
};

/** The main stack, and the screens that cover it as a whole. */
export const MainModals = () => (
  <>
    <RouteStack routes={routes} initialRouteName={MAIN} />
    <BottomSheetDestination destination={BottomSheetDestination.destination.MainModals} />
  </>
);
