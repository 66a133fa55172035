import { RouteNames } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { MenuButton } from '@orl/domain/session/MenuButton';
import { Text } from '@orl/kit/Text';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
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
      headerTintColor: Tones.ink,
      headerBackButtonDisplayMode: 'minimal',
      headerTitle: ({ children }) =>
        !!children && (
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {children}
          </Text>
        ),
    }}
  >
    <Stack.Screen
      name={RouteNames.DashboardRouteName}
      component={Dashboard}
      options={{ title: t('dashboard'), headerLeft: () => <MenuButton /> }}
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

const styles = StyleSheet.create({
  title: { ...Fonts.weight500_20, fontWeight: 'normal', color: Tones.ink },
});
