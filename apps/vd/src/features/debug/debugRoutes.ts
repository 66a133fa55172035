import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes } from '@vd/base/navigation/FeatureRoutes';
import { DEBUG_MODE } from '@vd/base/navigation/routes';
import { isInternal } from '@vd/domain/session/firstRoute';

export const debugRoutes: FeatureRoutes = {
  everybody: isInternal()
    ? {
        [DEBUG_MODE]: {
          screen: lazyScreen(
            async () => (await import('./screens/DebugModeScreen')).DebugModeScreen,
          ),
        },
      }
    : {},
};
