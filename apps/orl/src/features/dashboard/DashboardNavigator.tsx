import { RouteNames } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { TabHeader } from '@orl/domain/session/TabHeader';
import { Header } from '@orl/kit/Header';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { AnnouncementDetails } from './announcements/AnnouncementDetails';
import { AnnouncementList } from './announcements/AnnouncementList';
import { Dashboard } from './Dashboard';

const Stack = createNativeStackNavigator();

/** The tab of the dashboard. */
export const DashboardNavigator = () => (
  <Stack.Navigator
    initialRouteName={RouteNames.DashboardRouteName}
    screenOptions={{
      gestureEnabled: false,
      header: ({ navigation, options }) => <Header navigation={navigation} title={options.title} />,
    }}
  >
    <Stack.Screen
      name={RouteNames.DashboardRouteName}
      component={Dashboard}
      options={{ header: () => <TabHeader title={t('dashboard')} /> }}
    />
    <Stack.Screen
      name="AnnouncementList"
      component={AnnouncementList as ComponentType<object>}
      options={{ title: t('dashboard_annoucement') }}
    />
    <Stack.Screen
      name="AnnouncementDetails"
      component={AnnouncementDetails as ComponentType<object>}
      options={{ title: '' }}
    />
  </Stack.Navigator>
);
