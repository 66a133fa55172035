import { lazyScreen } from '@core/navigation';
import { DEBUG_MODE } from '@vd/base/navigation/routes';

export const debugRoutes = {
  [DEBUG_MODE]: {
    screen: lazyScreen(async () => (await import('./screens/DebugModeScreen')).DebugModeScreen),
  },
};
