import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { ListingPerformanceNavigationOptions } from './header/ListingPerformanceNavigationOptions';
import { DATE_PICKER, LISTING_PERFORMANCE } from './routes';

export const listingPerformanceRoutes: FeatureRoutes = {
  main: {
    [LISTING_PERFORMANCE]: { screen: NotBuiltScreen, options: ListingPerformanceNavigationOptions },
    [DATE_PICKER]: { screen: NotBuiltScreen },
  },
};
