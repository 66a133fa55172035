import { DEBUG_MODE } from '@vd/shell/constants/routes';
import { lazyScreen } from '@vd/shell/navigation/lazyScreen';

export const debugRoutes = {
  [DEBUG_MODE]: {
    screen: lazyScreen(async () => (await import('./screens/DebugModeScreen')).DebugModeScreen),
  },
};
