import { lazyScreen } from '@core/navigation';
import type { Routes } from '@vd/base/navigation/FeatureRoutes';
import {
  TRENDWELL_ALERT_SETTINGS,
  TRENDWELL_CREATE_WATCHLIST,
  TRENDWELL_LIST_SCREEN,
  TRENDWELL_NOTIFICATIONS,
  TRENDWELL_SEARCH_BY_AGENCY,
  TRENDWELL_SEARCH_BY_AREA,
  TRENDWELL_SEARCH_BY_DISTRICT_OR_HDB,
  TRENDWELL_SEARCH_BY_MRT,
  TRENDWELL_SEARCH_BY_STATE,
  TRENDWELL_SEARCH_FOR_AGENT,
  TRENDWELL_SEARCH_OPTIONS,
  TRENDWELL_SELECT_DISTRICTS,
  TRENDWELL_SUMMARY,
  WEB_VIEW,
} from '@vd/base/navigation/routes';
import { EntitlementProductKey } from '@vd/domain/entitlements/entitlementKeys';
import { packageUpgradeRoutes } from '@vd/domain/package-upgrade/packageUpgradeRoutes';
import { useStore } from '@vd/domain/useStore';
import { webPage } from '@vd/domain/web-page/webPage';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { withoutSwipe } from '@vd/kit/navigation/screenOptions';
import { useEffect } from 'react';
import { TrendwellListScreen } from './lists/TrendwellListScreen';

const routes: Routes = {
  [TRENDWELL_LIST_SCREEN]: { screen: TrendwellListScreen },
  [TRENDWELL_NOTIFICATIONS]: {
    screen: lazyScreen(
      async () =>
        (await import('./notifications/TrendwellNotificationsScreen')).TrendwellNotificationsScreen,
    ),
  },
  [TRENDWELL_ALERT_SETTINGS]: {
    screen: lazyScreen(
      async () =>
        (await import('./notifications/settings/TrendwellAlertSettingsScreen'))
          .TrendwellAlertSettingsScreen,
    ),
  },
  [TRENDWELL_CREATE_WATCHLIST]: {
    screen: lazyScreen(
      async () => (await import('./lists/create/CreateWatchlistScreen')).CreateWatchlistScreen,
    ),
    // Leaving by a swipe would keep half a watchlist.
    options: withoutSwipe,
  },
  [TRENDWELL_SUMMARY]: {
    screen: lazyScreen(
      async () => (await import('./summary/TrendwellSummaryScreen')).TrendwellSummaryScreen,
    ),
    options: withoutSwipe,
  },
  [TRENDWELL_SEARCH_OPTIONS]: {
    screen: lazyScreen(
      async () =>
        (await import('./locations/TrendwellSearchOptionsScreen')).TrendwellSearchOptionsScreen,
    ),
  },
  [TRENDWELL_SEARCH_BY_MRT]: {
    screen: lazyScreen(
      async () => (await import('./mrt/TrendwellSearchByMRTScreen')).TrendwellSearchByMRTScreen,
    ),
  },
  [TRENDWELL_SEARCH_BY_AREA]: {
    screen: lazyScreen(
      async () => (await import('./locations/placeScreens')).TrendwellSearchByAreaScreen,
    ),
  },
  [TRENDWELL_SEARCH_BY_STATE]: {
    screen: lazyScreen(
      async () =>
        (await import('./locations/TrendwellSearchByStateScreen')).TrendwellSearchByStateScreen,
    ),
  },
  [TRENDWELL_SELECT_DISTRICTS]: {
    screen: lazyScreen(
      async () =>
        (await import('./locations/TrendwellSelectDistrictsScreen')).TrendwellSelectDistrictsScreen,
    ),
  },
  [TRENDWELL_SEARCH_BY_DISTRICT_OR_HDB]: {
    screen: lazyScreen(
      async () => (await import('./locations/placeScreens')).TWSearchByDistrictOrHDBScreen,
    ),
  },
  [TRENDWELL_SEARCH_BY_AGENCY]: {
    screen: lazyScreen(
      async () =>
        (await import('./agents/TrendwellSearchForAgencyScreen')).TrendwellSearchForAgencyScreen,
    ),
  },
  [TRENDWELL_SEARCH_FOR_AGENT]: {
    screen: lazyScreen(
      async () =>
        (await import('./agents/TrendwellSearchForAgentScreen')).TrendwellSearchForAgentScreen,
    ),
  },
  [WEB_VIEW]: webPage,
  // Opened beneath this stack, it would close the watchlists.
  ...packageUpgradeRoutes.main,
};

/** The agent's watchlists, and all that is opened from them. */
export function TrendwellStack() {
  const { entitlementEngine } = useStore();

  // The package decides what is locked, and its manager is who can change that.
  useEffect(() => {
    entitlementEngine.fetchEntitlementRules(EntitlementProductKey.Trendwell);
    entitlementEngine.fetchAccountManagerInfo();
  }, [entitlementEngine]);

  return <RouteStack initialRouteName={TRENDWELL_LIST_SCREEN} routes={routes} />;
}
