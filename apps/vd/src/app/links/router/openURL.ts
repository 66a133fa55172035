import { Config } from '@core/env';
import { VDNavigation } from '@platform/native-navigation';
import { CommonActions } from '@react-navigation/native';
import { Countries } from '@vd/base/constants/markets';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { dismissListingCreationStack, navigators } from '@vd/base/navigation/openEditor';
import * as routes from '@vd/base/navigation/routes';
import { MoreScreenNavigationState, ToolsScreenNavigationState } from '../navigationStates';
import { navigateWithinMainModals } from './navigateWithinMainModals';

type Opener = (params?: object) => void;

const { navigate } = NavigationService;

const navigateTo =
  (route: string): Opener =>
  (params) =>
    navigate(route, params);

const startAt =
  (route: string): Opener =>
  (params) =>
    navigateWithinMainModals(route, params);

const openPage: Opener = (params) => navigate(routes.WEB, { ...params, useSafe: true });

/** An open listing editor closes first, and then has a way of its own to the target. */
const afterEditor =
  (open: Opener, openFromEditor: Opener): Opener =>
  (params) => {
    if (navigators[routes.EDIT_LISTING]) dismissListingCreationStack(() => openFromEditor(params));
    else open(params);
  };

/** A native screen, or the one that stands for it in a build without them. */
const openNative =
  (route: string, replacement: string): Opener =>
  (params) => {
    if (!VDNavigation.navigate(route, params)) navigateWithinMainModals(replacement, params);
  };

/** A list that lies under the editor keeps its place. */
const openListFromEditor: Opener = (params) => {
  const navigator = NavigationService.getNavigatorRef();
  if (navigator?.getCurrentRoute()?.name === routes.LIST) {
    navigator.dispatch(CommonActions.setParams(params ?? {}));
  } else {
    navigate(routes.LIST, params);
  }
};

/** Watchlists lie over the last tab, from which an agent opens them. */
const openWatchlists = (...stack: { name: string; params?: object }[]) =>
  NavigationService.getNavigatorRef()?.resetRoot({
    index: 1,
    routes: [
      Config.COUNTRY === Countries.Th ? MoreScreenNavigationState : ToolsScreenNavigationState,
      { name: routes.TRENDWELL_STACK, state: { index: 0, routes: stack } },
    ],
  });

const openers: [route: string, open: Opener][] = [
  [routes.HOME, startAt(routes.HOME)],
  [routes.PAYMENT, openNative(routes.PAYMENT, routes.BUY_AD_CREDITS)],
  [routes.DASHBOARD, openNative(routes.DASHBOARD, routes.HOME)],
  [routes.WEB, openPage],
  [routes.LIST, afterEditor(startAt(routes.LIST), openListFromEditor)],
  [
    routes.EDIT_LISTING,
    afterEditor(startAt(routes.EDIT_LISTING), (params) =>
      setTimeout(() => navigate(routes.EDIT_LISTING, params), 300),
    ),
  ],
  [routes.INSIGHTS, startAt(routes.INSIGHTS)],
  [routes.ANNOUNCEMENT, openPage],
  [routes.OUTAGE, openPage],
  [routes.APEXA_AGENT, afterEditor(startAt(routes.APEXA_AGENT), navigateTo(routes.APEXA_AGENT))],
  [routes.LEADS, startAt(routes.LEADS)],
  [routes.LEADS_DETAIL, navigateTo(routes.LEADS_DETAIL)],
  [routes.AGENT_RATING_REVIEW, startAt(routes.AGENT_RATING_REVIEW)],
  [
    routes.TRENDWELL_NOTIFICATIONS,
    (params) =>
      openWatchlists(
        { name: routes.TRENDWELL_LIST_SCREEN },
        { name: routes.TRENDWELL_NOTIFICATIONS, params },
      ),
  ],
  [
    routes.TRENDWELL_LIST_SCREEN,
    (params) => openWatchlists({ name: routes.TRENDWELL_LIST_SCREEN, params }),
  ],
  [routes.NOTIFICATION_CENTER, () => navigateWithinMainModals(routes.NOTIFICATION_CENTER)],
  [routes.EDIT_PROFILE, startAt(routes.EDIT_PROFILE)],
  [routes.LISTING_PERFORMANCE, startAt(routes.LISTING_PERFORMANCE)],
  [routes.UNIFIED_LPI, navigateTo(routes.UNIFIED_LPI)],
];

const openersByName = new Map(openers.map(([route, open]) => [route.toUpperCase(), open]));

/** Opens a part of the app by the name of its route, in any letter case. Other names open nothing. */
export const openURL = (route: string, params?: object) =>
  openersByName.get(route.toUpperCase())?.(params);
