import { lazyScreen, oncePerPress } from '@core/navigation';
import { UnifiedLPINavigationOptions } from '@feature/unified-lpi/src/UnifiedLPINavigationOptions';
import * as features from '@orl/app/features';
import type { Feature, StackScreen } from '@orl/base/navigation/Feature';
import {
  LISTING_CREATION,
  RouteNames,
  UNIFIED_LPI,
  UNIFIED_LPI_DATE_PICKER,
} from '@orl/base/navigation/routeNames';
import { ScreenBoundary } from '@orl/kit/ScreenBoundary';
import type { NavigationAction } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { DrawerNavigator } from './DrawerNavigator';

const Stack = createNativeStackNavigator();

/** The drawer with the tabs, and what covers them: screens of the features, and those that the shells share. */
const screens: Record<string, StackScreen> = {
  [RouteNames.AtelionRouteName]: { screen: DrawerNavigator },
  ...Object.assign({}, ...Object.values<Feature>(features).map((feature) => feature.screens)),
  [LISTING_CREATION]: {
    screen: lazyScreen(
      async () =>
        (await import('@orl/app/mounts/OrlListingCreationNavigator')).OrlListingCreationNavigator,
    ),
  },
  [UNIFIED_LPI]: {
    screen: lazyScreen(
      async () => (await import('@orl/app/mounts/OrlUnifiedLPINavigator')).OrlUnifiedLPINavigator,
    ),
    options: UnifiedLPINavigationOptions(),
  },
  [UNIFIED_LPI_DATE_PICKER]: {
    screen: lazyScreen(
      async () =>
        (await import('@feature/unified-lpi/src/period/DatePickerScreen')).DatePickerScreen,
    ),
    options: { presentation: 'card' },
  },
};

/** Who asks for a screen that is open below goes back to it; the drawer is there only once. */
const returning = <Action extends NavigationAction>(action: Action): Action =>
  action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action;

export const Screens = () => (
  <Stack.Navigator
    initialRouteName={RouteNames.AtelionRouteName}
    UNSTABLE_router={(original) => {
      const router = oncePerPress(original);
      return {
        getStateForAction: (state, action, options) =>
          router.getStateForAction(state, returning(action), options),
      };
    }}
    screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'none' }}
    screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
  >
    {Object.entries(screens).map(([name, { screen, options }]) => (
      <Stack.Screen key={name} name={name} component={screen} options={options} />
    ))}
  </Stack.Navigator>
);
