import { lazyScreen } from '@core/navigation';
import { KELPIO_NATIVE, RouteNames, TRENDWELL } from '@orl/base/navigation/routeNames';
import { DrawerContent } from '@orl/features/drawer/DrawerContent';
import { Settings } from '@orl/features/drawer/entries/Settings';
import { ScreenBoundary } from '@orl/kit/ScreenBoundary';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { Dimensions } from 'react-native';
import { BottomTabNavigator } from './BottomTabNavigator';

const Drawer = createDrawerNavigator();

/** What is heavy, as web pages, or out of date when the agent comes back: each visit opens it anew. */
function openedAnew<Props extends object>(find: () => Promise<ComponentType<Props>>) {
  const Screen = lazyScreen(find);
  return (props: Partial<Props>) => (useIsFocused() ? <Screen {...props} /> : null);
}

/** As `openedAnew`, but what the agent opens over the drawer from here leads back to the same visit. */
function keptForVisit<Props extends object>(find: () => Promise<ComponentType<Props>>) {
  const Screen = lazyScreen(find);
  return (props: Partial<Props>) => {
    const { key } = useRoute();
    const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
    return isOpen ? <Screen {...props} /> : null;
  };
}

/** The account of the agent and the insights. None is listed in the drawer by itself. */
const routes: Record<string, ComponentType<object>> = {
  [RouteNames.ProfileRouteName]: openedAnew(
    async () => (await import('@orl/features/profile/Profile')).Profile,
  ),
  [RouteNames.SettingsRouteName]: Settings as ComponentType<object>,
  [RouteNames.MarketAnalyticsRouteName]: openedAnew(
    async () => (await import('@orl/features/web-pages/MarketAnalytics')).MarketAnalytics,
  ),
  [RouteNames.NotificationsSettingsRouteName]: openedAnew(
    async () => (await import('@orl/features/profile/Notification')).Notification,
  ),
  [RouteNames.SubscriptionRouteName]: lazyScreen(
    async () =>
      (await import('@orl/features/dashboard/contract/SubscriptionScreen')).SubscriptionScreen,
  ) as ComponentType<object>,
  [RouteNames.CreditHistoryRouteName]: keptForVisit(
    async () =>
      (await import('@orl/features/dashboard/credits/history/CreditHistory')).CreditHistory,
  ) as ComponentType<object>,
  [TRENDWELL]: openedAnew(
    async () => (await import('@orl/features/web-pages/Trendwell')).Trendwell,
  ),
  [RouteNames.AgentListingReportRouteName]: keptForVisit(
    async () =>
      (await import('@orl/app/mounts/OrlListingOverviewNavigator')).OrlListingOverviewNavigator,
  ),
  [KELPIO_NATIVE]: keptForVisit(
    async () => (await import('@orl/app/mounts/OrlKelpioNavigator')).OrlKelpioNavigator,
  ),
};

const drawerWidth = Dimensions.get('window').width - 56;

/** The tabs, and the pages that the menu beside them opens. */
export const DrawerNavigator = () => (
  <Drawer.Navigator
    backBehavior="initialRoute"
    drawerContent={(drawer) => <DrawerContent {...drawer} />}
    screenOptions={{
      headerShown: false,
      swipeEnabled: false,
      drawerType: 'front',
      drawerStyle: { width: drawerWidth, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
    }}
    screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
  >
    <Drawer.Screen
      name={RouteNames.BottomTabNavigatorRouteName}
      component={BottomTabNavigator}
      options={{ swipeEnabled: true }}
    />
    {Object.entries(routes).map(([name, screen]) => (
      <Drawer.Screen key={name} name={name} component={screen} />
    ))}
  </Drawer.Navigator>
);
