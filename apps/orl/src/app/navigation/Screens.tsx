import { lazyScreen, oncePerPress } from '@core/navigation';
import { UnifiedLPINavigationOptions } from '@feature/unified-lpi/src/UnifiedLPINavigationOptions';
import {
  CREDIT_PACKS,
  LEAD_DETAILS,
  LEAD_FILTER,
  LEAD_INTEREST_SHOWN_HISTORY,
  LISTING_CREATION,
  LISTING_CREATION_V3,
  LISTING_PREVIEW,
  RouteNames,
  UNIFIED_LPI,
  UNIFIED_LPI_DATE_PICKER,
  VD_EMBEDDED_WEB_VIEW,
} from '@orl/base/navigation/routeNames';
import { ScreenBoundary } from '@orl/kit/ScreenBoundary';
import type { NavigationAction } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { DrawerNavigator } from './DrawerNavigator';

const Stack = createNativeStackNavigator();

interface Route {
  name: string;
  screen: ComponentType<object>;
  options?: NativeStackNavigationOptions;
}

/** What covers the drawer and the tabs. */
const routes: Route[] = [
  { name: RouteNames.AtelionRouteName, screen: DrawerNavigator },
  {
    name: RouteNames.ErrorListRouteName,
    screen: lazyScreen(async () => (await import('@orl/features/error-list/ErrorList')).ErrorList),
  },
  {
    name: CREDIT_PACKS,
    screen: lazyScreen(
      async () => (await import('@orl/features/dashboard/credits/packs/CreditPacks')).CreditPacks,
    ),
  },
  {
    name: RouteNames.CreditHistoryFiltersRouteName,
    screen: lazyScreen(
      async () =>
        (await import('@orl/features/dashboard/credits/filters/CreditHistoryFilters'))
          .CreditHistoryFilters,
    ),
  },
  {
    name: LEAD_FILTER,
    screen: lazyScreen(
      async () => (await import('@orl/features/leads/filters/LeadFilter')).LeadFilter,
    ),
  },
  {
    name: LEAD_DETAILS,
    screen: lazyScreen(
      async () => (await import('@orl/features/leads/details/LeadDetailsScreen')).LeadDetailsScreen,
    ),
  },
  {
    name: LEAD_INTEREST_SHOWN_HISTORY,
    screen: lazyScreen(
      async () =>
        (await import('@orl/features/leads/details/history/LeadInterestShownHistory'))
          .LeadInterestShownHistory,
    ),
  },
  {
    name: LISTING_CREATION,
    screen: lazyScreen(
      async () =>
        (await import('@orl/app/mounts/OrlListingCreationNavigator')).OrlListingCreationNavigator,
    ),
  },
  {
    name: LISTING_CREATION_V3,
    screen: lazyScreen(
      async () => (await import('@orl/features/listings/ListingCreationV3')).ListingCreationV3,
    ),
  },
  {
    name: LISTING_PREVIEW,
    screen: lazyScreen(
      async () => (await import('@orl/features/web-pages/ListingPreview')).ListingPreview,
    ),
  },
  {
    name: UNIFIED_LPI,
    screen: lazyScreen(
      async () => (await import('@orl/app/mounts/OrlUnifiedLPINavigator')).OrlUnifiedLPINavigator,
    ),
    options: UnifiedLPINavigationOptions(),
  },
  {
    name: UNIFIED_LPI_DATE_PICKER,
    screen: lazyScreen(
      async () =>
        (await import('@feature/unified-lpi/src/period/DatePickerScreen')).DatePickerScreen,
    ),
    options: { presentation: 'card' },
  },
  {
    name: VD_EMBEDDED_WEB_VIEW,
    screen: lazyScreen(
      async () =>
        (await import('@orl/features/web-pages/EmbeddedWebViewScreen')).EmbeddedWebViewScreen,
    ),
  },
];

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
    {routes.map(({ name, screen, options }) => (
      <Stack.Screen key={name} name={name} component={screen} options={options} />
    ))}
  </Stack.Navigator>
);
