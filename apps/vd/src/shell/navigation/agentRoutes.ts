import { lazyScreen } from '@core/navigation';
import { UnifiedLPINavigationOptions } from '@feature/unified-lpi/src/UnifiedLPINavigationOptions';
import { UNIFIED_LPI, UNIFIED_LPI_DATE_PICKER } from '@vd/shell/constants/routes';
import { featureRoutes } from './featureRoutes';
import type { Routes } from './Routes';
import { card } from './screenOptions';

/** What only a logged-in agent can open; the module is not evaluated before. */
export const agentRoutes: Routes = {
  ...featureRoutes.root,
  [UNIFIED_LPI]: {
    screen: lazyScreen(
      async () => (await import('../feature-mounts/VdUnifiedLPINavigator')).VdUnifiedLPINavigator,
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
