import { lazyScreen } from '@core/navigation';
import { logBottomTab } from '@orl/features/drawer/navigationEvents';
import { useUnreadLeads } from '@orl/features/leads/state/LeadManagementProvider';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBrazeInitializer } from '../providers';
import { useTestUtils } from '../test-ids/useTestUtils';
import { type TextKey, t } from '../texts';
import { Colors, Fonts } from '../theme';
import { LEAD_MANAGEMENT, LISTINGS_NAVIGATOR_ROUTE_NAME, RouteNames } from './routeNames';
import { ScreenBoundary } from './ScreenBoundary';
import { badgeOf } from './tabs/badgeOf';
import { ListingTabBarIcon } from './tabs/ListingTabBarIcon';
import {
  DashboardTabBarIcon,
  LeadsTabBarIcon,
  NotificationTabBarIcon,
  type TabLook,
} from './tabs/TabIcons';
import { useListingsIntroduction } from './tabs/useListingsIntroduction';

const Tabs = createBottomTabNavigator();

interface Tab {
  name: string;
  screen: ComponentType<object>;
  title: TextKey;
  Icon: ComponentType<TabLook>;
}

const tabs: Tab[] = [
  {
    name: RouteNames.DashboardNavigatorRouteName,
    screen: lazyScreen(
      async () => (await import('@orl/features/dashboard/DashboardNavigator')).DashboardNavigator,
    ),
    title: 'dashboard',
    Icon: DashboardTabBarIcon,
  },
  {
    name: LISTINGS_NAVIGATOR_ROUTE_NAME,
    screen: lazyScreen(
      async () => (await import('@orl/features/listings/ListingsNavigator')).ListingsNavigator,
    ),
    title: 'listings',
    Icon: ListingTabBarIcon,
  },
  {
    name: RouteNames.NotificationsNavigatorRouteName,
    screen: lazyScreen(
      async () =>
        (await import('@orl/features/notifications/NotificationsNavigator')).NotificationsNavigator,
    ),
    title: 'notifications',
    Icon: NotificationTabBarIcon,
  },
  {
    name: LEAD_MANAGEMENT,
    screen: lazyScreen(
      async () => (await import('@orl/features/leads/inbox/LeadNavigator')).LeadNavigator,
    ),
    title: 'leads',
    Icon: LeadsTabBarIcon,
  },
];

/** What an agent opens many times a day. */
export function BottomTabNavigator() {
  const { notificationBadge } = useBrazeInitializer();
  const unreadLeads = useUnreadLeads();
  const { injectTabBarViewId } = useTestUtils();
  const { bottom } = useSafeAreaInsets();
  const { closeTooltip, finish, ...introduction } = useListingsIntroduction();

  const ownOptions: Partial<Record<string, object>> = {
    [LISTINGS_NAVIGATOR_ROUTE_NAME]: {
      tabBarIcon: (look: TabLook) => (
        <ListingTabBarIcon {...look} {...introduction} onCloseTooltip={closeTooltip} />
      ),
    },
    [RouteNames.NotificationsNavigatorRouteName]: {
      tabBarBadge: badgeOf(notificationBadge),
    },
    [LEAD_MANAGEMENT]: { tabBarBadge: badgeOf(unreadLeads) },
  };

  return (
    <Tabs.Navigator
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: Colors.primaryBrandingColor,
        tabBarInactiveTintColor: Colors.text02,
        tabBarStyle: { height: 60 + bottom, paddingTop: 4 },
        tabBarAllowFontScaling: false,
        // For the weight that the library sets, an iPhone would take the boldest font of the family.
        // A little closer, all names fit on the narrowest phones.
        tabBarLabelStyle: { ...Fonts.weight500_12, fontWeight: 'normal', letterSpacing: -0.15 },
        tabBarLabelPosition: 'below-icon',
        tabBarBadgeStyle: { ...Fonts.weight500_10, backgroundColor: Colors.visibility1st },
      }}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      {tabs.map(({ name, screen, title, Icon }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            title: t(title),
            tabBarIcon: (look) => <Icon {...look} />,
            ...injectTabBarViewId(`tab-${title}`),
            ...ownOptions[name],
          }}
          listeners={{
            tabPress() {
              logBottomTab(title);
              if (name === LISTINGS_NAVIGATOR_ROUTE_NAME) finish();
            },
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
