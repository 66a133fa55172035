import { lazyScreen } from '@core/navigation';
import type { OptionsContext, Routes } from '@vd/base/navigation/FeatureRoutes';
import {
  CHANGE_LANGUAGE,
  DROPDOWN,
  GENERIC_INFO_CONTENT,
  MAIN,
  MODAL_WEB_VIEW,
} from '@vd/base/navigation/routes';
import { hasStackHeader } from '@vd/domain/web-page/hasStackHeader';
import { webPage } from '@vd/domain/web-page/webPage';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { modalPage, textParam, withoutSwipe } from '@vd/kit/navigation/screenOptions';
import { BottomSheetDestination } from '@vd/kit/overlays/bottom-sheet/BottomSheetDestination';
import { featureRoutes } from './featureRoutes';
import { MainStacks } from './MainStacks';

const SelectionListScreen = lazyScreen(
  async () => (await import('./selection-list/SelectionListScreen')).SelectionListScreen,
);

const GenericInfoContentScreen = lazyScreen(
  async () =>
    (await import('@vd/domain/info-screens/GenericInfoContentScreen')).GenericInfoContentScreen,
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
  <BottomSheetDestination destination={BottomSheetDestination.destination.MainModals}>
    <RouteStack routes={routes} initialRouteName={MAIN} />
  </BottomSheetDestination>
);
