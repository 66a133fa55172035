import { Config } from '@core/env';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { IconDeskora } from '@vd/kit/icon-font';
import { Icons } from '@vd/shell/constants/Icons';
import { Countries } from '@vd/shell/constants/markets';
import { APEXA_AGENT, HOME, LEADS, LIST, MORE, TOOLS } from '@vd/shell/constants/routes';
import { lazyScreen } from './lazyScreen';
import { NotBuiltScreen } from './NotBuiltScreen';
import { ScreenBoundary } from './ScreenBoundary';

const Tabs = createBottomTabNavigator();

const HomeScreen = lazyScreen(
  async () => (await import('@vd/features/dashboard/screens/HomeScreen')).HomeScreen,
);

const isThailand = Config.COUNTRY === Countries.Th;

const tabs = [
  { name: HOME, label: 'Home', icon: Icons.Home, screen: HomeScreen },
  { name: LIST, label: 'Listings', icon: Icons.Listings, screen: NotBuiltScreen },
  { name: APEXA_AGENT, label: 'Apexa Agent', icon: Icons.ApexaAgent, screen: NotBuiltScreen },
  { name: LEADS, label: 'Leads', icon: Icons.LeadManagement, screen: NotBuiltScreen },
  {
    name: isThailand ? MORE : TOOLS,
    label: isThailand ? 'More' : 'Tools',
    icon: Icons.More,
    screen: NotBuiltScreen,
  },
];

export const MainTabs = () => (
  <Tabs.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
  >
    {tabs.map(({ name, label, icon, screen }) => (
      <Tabs.Screen
        key={name}
        name={name}
        component={screen}
        options={{
          title: label,
          tabBarIcon: ({ color }) => <IconDeskora name={icon} size={24} color={color} />,
        }}
      />
    ))}
  </Tabs.Navigator>
);
