import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { CREATE_LISTING_V3_POP_UP_SCREEN, LISTING_CREATION, LMP_FILTERS } from './routes';

export const listingRoutes: FeatureRoutes = {
  root: {
    [LISTING_CREATION]: { screen: NotBuiltScreen },
  },
  modals: {
    [LMP_FILTERS]: { screen: NotBuiltScreen },
  },
  main: {
    [CREATE_LISTING_V3_POP_UP_SCREEN]: { screen: NotBuiltScreen },
  },
};
