import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { ListingPerformanceNavigationOptions } from './header/ListingPerformanceNavigationOptions';
import { DATE_PICKER, LISTING_PERFORMANCE } from './routes';

export const listingPerformanceRoutes: FeatureRoutes = {
  main: {
    [LISTING_PERFORMANCE]: {
      screen: lazyScreen(
        async () => (await import('./ListingPerformanceScreen')).ListingPerformanceScreen,
      ),
      options: ListingPerformanceNavigationOptions,
    },
    [DATE_PICKER]: {
      screen: lazyScreen(async () => (await import('./period/DatePickerScreen')).DatePickerScreen),
    },
  },
};
