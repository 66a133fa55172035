import { lazyScreen } from '@core/navigation';
import { UnifiedLPINavigationOptions } from '@feature/unified-lpi/src/UnifiedLPINavigationOptions';
import type { Routes } from '@vd/base/navigation/FeatureRoutes';
import { LISTING_CREATION, UNIFIED_LPI, UNIFIED_LPI_DATE_PICKER } from '@vd/base/navigation/routes';
import { card, withoutSwipe } from '@vd/kit/navigation/screenOptions';
import { featureRoutes } from './featureRoutes';

/** What only a logged-in agent can open; the module is not evaluated before. */
export const agentRoutes: Routes = {
  ...featureRoutes.root,
  [LISTING_CREATION]: {
    screen: lazyScreen(
      async () =>
        (await import('@vd/app/mounts/VdListingCreationNavigator')).VdListingCreationNavigator,
    ),
    options: withoutSwipe,
  },
  [UNIFIED_LPI]: {
    screen: lazyScreen(
      async () => (await import('@vd/app/mounts/VdUnifiedLPINavigator')).VdUnifiedLPINavigator,
    ),
    options: UnifiedLPINavigationOptions(),
  },
  [UNIFIED_LPI_DATE_PICKER]: {
    screen: lazyScreen(
      async () =>
        (await import('@feature/unified-lpi/src/period/DatePickerScreen')).DatePickerScreen,
    ),
    options: card,
  },
};
