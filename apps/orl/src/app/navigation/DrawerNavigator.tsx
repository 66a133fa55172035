import * as features from '@orl/app/features';
import type { Feature } from '@orl/base/navigation/Feature';
import { KELPIO_NATIVE, RouteNames } from '@orl/base/navigation/routeNames';
import { keptForVisit } from '@orl/base/navigation/visits';
import { DrawerContent } from '@orl/features/drawer/DrawerContent';
import { ScreenBoundary } from '@orl/kit/ScreenBoundary';
import { createDrawerNavigator } from '@react-navigation/drawer';
import type { ComponentType } from 'react';
import { Dimensions } from 'react-native';
import { BottomTabNavigator } from './BottomTabNavigator';

const Drawer = createDrawerNavigator();

/** The pages of the features, and those that the shells share. None is listed in the drawer by itself. */
const pages: Record<string, ComponentType<object>> = {
  ...Object.assign({}, ...Object.values<Feature>(features).map((feature) => feature.pages)),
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
    {Object.entries(pages).map(([name, screen]) => (
      <Drawer.Screen key={name} name={name} component={screen} />
    ))}
  </Drawer.Navigator>
);
