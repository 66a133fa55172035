import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import {
  CANVASSER_FILTER_SCREEN,
  CANVASSER_SEARCH_RESULT_SCREEN,
  CANVASSER_SEARCH_SCREEN,
  CANVASSER_WELCOME_SCREEN,
} from './routes';

export const canvasserRoutes: FeatureRoutes = {
  main: {
    [CANVASSER_WELCOME_SCREEN]: { screen: NotBuiltScreen },
    [CANVASSER_FILTER_SCREEN]: { screen: NotBuiltScreen },
    [CANVASSER_SEARCH_SCREEN]: { screen: NotBuiltScreen },
    [CANVASSER_SEARCH_RESULT_SCREEN]: { screen: NotBuiltScreen },
  },
};
