import { useBrowserHistory } from '@core/navigation';
import { crashReports } from '@platform/crash-reports';
import {
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import * as routes from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { type PropsWithChildren, useEffect, useRef } from 'react';

interface Props extends PropsWithChildren {
  initialState?: InitialState;
}

/** The one navigation container. It counts page views, and lets code outside the screens navigate. */
export function TracableNativationController({ initialState, children }: Props) {
  const container = useRef<NavigationContainerRef<ParamListBase>>(null);
  const lastRoute = useRef<string>(undefined);
  const { pageViewAnalytics } = useAnalytics();
  const { background } = useTheme().colors;

  useEffect(() => {
    NavigationService.setTopLevelNavigator(container.current);
    crashReports.followNavigation(container);
  }, []);

  useBrowserHistory(container);

  const focusedRoute = () => container.current?.getCurrentRoute()?.name;

  const countPageView = () => {
    const route = focusedRoute();
    const screen = route && ROUTE_NAME_TO_ANALYTICS_SCREEN[route];
    if (screen && route !== lastRoute.current) pageViewAnalytics.sendPageView(screen);
    lastRoute.current = route;
  };

  return (
    <NavigationContainer
      ref={container}
      initialState={initialState}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }}
      documentTitle={{ enabled: false }}
      // Code outside the screens names a tab or page alone, wherever the agent is.
      navigationInChildEnabled
      onReady={() => {
        lastRoute.current = focusedRoute();
      }}
      onStateChange={countPageView}
    >
      {children}
    </NavigationContainer>
  );
}

/** The routes whose opening counts as a page view, with the names under which it is counted. */
const ROUTE_NAME_TO_ANALYTICS_SCREEN: Readonly<Record<string, string>> = {
  [routes.LOGIN]: 'Login',
  [routes.ONBOARDING]: 'Onboarding',
  [routes.HOME]: 'Home',
  [routes.LIST]: 'My Listings',
  [routes.LMP_FILTERS]: 'Listing Filters',
  [routes.APEXA_AGENT]: 'Apexa Agent',
  [routes.APEXA_AGENT_BOOKING]: 'Apexa Agent Booking',
  [routes.APEXA_AGENT_MANAGE]: 'Apexa Agent Manage Booking',
  [routes.LEADS]: 'Leads',
  [routes.LEADS_DETAIL]: 'Lead Details',
  [routes.LEADS_SEARCH]: 'Lead Search',
  [routes.INSIGHTS]: 'Insights',
  [routes.TOOLS]: 'Tools',
  [routes.MORE]: 'More',
  [routes.NOTIFICATION_CENTER]: 'Notification Centre',
  [routes.LISTING_PERFORMANCE]: 'Listing Performance',
  [routes.EDIT_LISTING_LOCATION]: 'Edit Listing Location',
  [routes.EDIT_LISTING_DETAILS]: 'Edit Listing Details',
  [routes.EDIT_LISTING_MEDIA]: 'Edit Listing Media',
  [routes.EDIT_LISTING_SUMMARY]: 'Edit Listing Summary',
  [routes.AD_PRODUCT]: 'Ad Product',
  [routes.AUTO_REPOST]: 'Auto Repost',
  [routes.BULK_ACTION_REPOST]: 'Bulk Repost',
  [routes.UPSELL_SCREEN]: 'Upsell',
  [routes.BUY_AD_CREDITS]: 'Buy Ad Credits',
  [routes.PROMOTED_LISTING_ACTIVE_CAMPAIGN]: 'Promoted Listing Report',
  [routes.PROMOTED_LISTING_EDIT_CAMPAIGN]: 'Promoted Listing Campaign',
  [routes.TRENDWELL_LIST_SCREEN]: 'Watchlists',
  [routes.TRENDWELL_CREATE_WATCHLIST]: 'Create Watchlist',
  [routes.TRENDWELL_NOTIFICATIONS]: 'Watchlist Notifications',
  [routes.UNIT_INSIGHTS]: 'Unit Insights',
  [routes.CANVASSER_FILTER_SCREEN]: 'Canvasser',
  [routes.CANVASSER_SEARCH_RESULT_SCREEN]: 'Canvasser Results',
  [routes.NOVENTA]: 'Noventa',
  [routes.ALLYLOOP_REWARDS]: 'Allyloop Rewards',
  [routes.AGENT_RATING_REVIEW]: 'Ratings and Reviews',
  [routes.EDIT_PROFILE]: 'Edit Profile',
  [routes.ACCOUNT_SETTINGS]: 'Account Settings',
  [routes.PACK_UPGRADE]: 'Package Upgrade',
};
