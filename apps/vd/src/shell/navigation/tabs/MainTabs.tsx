import { Config } from '@core/env';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useTessel } from '@tessel/theme';
import { NewLeadsTooltip } from '@vd/features/leads/new-leads/NewLeadsTooltip';
import { BottomTabBar, type TabOptions } from '@vd/kit/bottom-tab-bar';
import { IconDeskora } from '@vd/kit/icon-font';
import { Icons } from '@vd/shell/constants/Icons';
import { Countries } from '@vd/shell/constants/markets';
import { APEXA_AGENT, HOME, INSIGHTS, LEADS, LIST, MORE, TOOLS } from '@vd/shell/constants/routes';
import { useFeatureStores } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { lazyScreen } from '../lazyScreen';
import { NotBuiltScreen } from '../NotBuiltScreen';
import { ScreenBoundary } from '../ScreenBoundary';
import { getLeadBadge } from './getLeadBadge';

const Tabs = createBottomTabNavigator();

const HomeScreen = lazyScreen(
  async () => (await import('@vd/features/dashboard/screens/HomeScreen')).HomeScreen,
);
const ListingsTab = lazyScreen(async () => (await import('./ListingsTab')).ListingsTab);
const ToolsScreen = lazyScreen(
  async () => (await import('@vd/features/tools/screens/ToolsScreen')).ToolsScreen,
);
const MoreScreen = lazyScreen(
  async () => (await import('@vd/features/more/screens/MoreScreen')).MoreScreen,
);

const InsightsScreen = lazyScreen(
  async () => (await import('@vd/shell/web-screen/InsightsScreen')).InsightsScreen,
);

const lastTab =
  Config.COUNTRY === Countries.Th
    ? { name: MORE, title: 'tab.more', icon: Icons.More, screen: MoreScreen }
    : { name: TOOLS, title: 'tab.tools', icon: Icons.Thumbnail, screen: ToolsScreen };

const tabs = [
  { name: HOME, title: 'tab.home', icon: Icons.Home, screen: HomeScreen },
  { name: LIST, title: 'tab.listings', icon: Icons.Listings, screen: ListingsTab },
  { name: APEXA_AGENT, title: 'tab.apexa_agent', icon: Icons.ApexaAgent, screen: NotBuiltScreen },
  { name: LEADS, title: 'tab.leads', icon: Icons.LeadManagement, screen: NotBuiltScreen },
  lastTab,
];

/** What an agent opens many times a day. */
export const MainTabs = observer(() => {
  const store = useFeatureStores();
  const { tabBar } = useTheme();
  const { color } = useTessel();
  const { formatMessage } = useLocalize();

  const ownOptions: Partial<Record<string, TabOptions>> = {
    [LIST]: {
      tabBarBadge: store.listingManagementWebview?.isShowRedDot ? 1 : undefined,
      tabBarBadgeType: 'dot',
    },
    [LEADS]: {
      tabBarBadge: getLeadBadge(store),
      anchorView: (tab) => <NewLeadsTooltip {...tab} />,
    },
  };

  const press = (name: string) => {
    store.leads.fetchLeadCount();
    const { listingManagementWebview } = store;
    if (name !== LIST || !listingManagementWebview) return;
    if (listingManagementWebview.isShowOnboardingTooltip) {
      listingManagementWebview.setHasListingsOnboardingTooltipShown(true);
    }
    if (listingManagementWebview.isShowRedDot) {
      listingManagementWebview.setHasListingsRedDotShown(true);
    }
  };

  return (
    <Tabs.Navigator
      tabBar={(bar) => <BottomTabBar {...bar} />}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: color('icon/active/primary'),
        tabBarInactiveTintColor: color('icon/inactive/primary'),
      }}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      {tabs.map(({ name, title, icon, screen }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            title: formatMessage({ id: title }),
            tabBarIcon: (look) => (
              <IconDeskora name={icon} style={[tabBar.icon, { color: look.color }]} />
            ),
            ...ownOptions[name],
          }}
          listeners={{ tabPress: () => press(name) }}
        />
      ))}
      {/* Opened by links alone. */}
      <Tabs.Screen
        name={INSIGHTS}
        component={InsightsScreen}
        options={{ tabBarItemStyle: { display: 'none' } }}
      />
    </Tabs.Navigator>
  );
});
