import { lazyScreen } from '@core/navigation';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import {
  LEAD_MANAGEMENT,
  LISTINGS_NAVIGATOR_ROUTE_NAME,
  RouteNames,
} from '@orl/base/navigation/routeNames';
import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import type { TextKey } from '@orl/base/texts/t';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { logBottomTab } from '@orl/domain/analytics/navigationEvents';
import { useBrazeInitializer } from '@orl/domain/session/useBrazeInitializer';
import { useUser } from '@orl/domain/session/useUser';
import { useUnreadLeads } from '@orl/features/leads/state/LeadManagementProvider';
import { ScreenBoundary } from '@orl/kit/ScreenBoundary';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { Text } from '@tessel/text';
import { type ComponentType, useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListingTabBarIcon } from './ListingTabBarIcon';
import {
  DashboardTabBarIcon,
  LeadsTabBarIcon,
  NotificationTabBarIcon,
  type TabLook,
} from './TabIcons';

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
        (await import('@orl/app/mounts/OrlNotificationsNavigator')).OrlNotificationsNavigator,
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
        tabBarInactiveTintColor: Tones.ink2,
        tabBarStyle: { height: 60 + bottom, paddingTop: 4 },
        tabBarLabel: ({ color, children }) => <TabName color={color}>{children}</TabName>,
        tabBarLabelPosition: 'below-icon',
        tabBarBadgeStyle: { ...Fonts.weight500_10, fontSize: 11, backgroundColor: Colors.redDot },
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

/** A little closer, all names fit on the narrowest phones. In large letters, too, they stay whole. */
const TabName = ({ color, children }: { color: string; children: string }) => (
  <Text
    typography="caption/s"
    numberOfLines={1}
    adjustsFontSizeToFit
    maxFontSizeMultiplier={1.6}
    style={{ color, letterSpacing: -0.15 }}
  >
    {children}
  </Text>
);

const { listingsV3RedDot } = StringifyAsyncStorage.KEY;

/** Points the tab of the listings out to agents who have it in its new form, until they open it. */
function useListingsIntroduction() {
  const isNew = !!useUser().user?.featureToggle?.isListingManagementV3AppEnabled;
  const isTabBarShown = useIsFocused();
  const [isDotDue, setDotDue] = useState(false);
  const [isTooltipDue, setTooltipDue] = useState(true);

  useEffect(() => {
    StringifyAsyncStorage.getItem(listingsV3RedDot).then(
      (stored) => setDotDue(stored !== false),
      () => {},
    );
  }, []);

  const closeTooltip = () => setTooltipDue(false);
  return {
    showRedDot: isNew && isDotDue,
    showTooltip: isNew && isTooltipDue && isTabBarShown,
    closeTooltip,
    finish() {
      closeTooltip();
      setDotDue(false);
      StringifyAsyncStorage.setItem(listingsV3RedDot, false).catch(() => {});
    },
  };
}

/** What stands at the icon of a tab; nothing for none. */
const badgeOf = (count = 0) => (count > 99 ? '99+' : count || undefined);
