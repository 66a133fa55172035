import { lazyScreen } from '@core/navigation';
import type { Feature } from '@orl/base/navigation/Feature';
import {
  LISTING_PREVIEW,
  RouteNames,
  TRENDWELL,
  VD_EMBEDDED_WEB_VIEW,
} from '@orl/base/navigation/routeNames';
import { openedAnew } from '@orl/base/navigation/visits';

export const webPages: Feature = {
  pages: {
    [RouteNames.MarketAnalyticsRouteName]: openedAnew(
      async () => (await import('./MarketAnalytics')).MarketAnalytics,
    ),
    [TRENDWELL]: openedAnew(async () => (await import('./Trendwell')).Trendwell),
  },
  screens: {
    [LISTING_PREVIEW]: {
      screen: lazyScreen(async () => (await import('./ListingPreview')).ListingPreview),
    },
    [VD_EMBEDDED_WEB_VIEW]: {
      screen: lazyScreen(
        async () => (await import('./EmbeddedWebViewScreen')).EmbeddedWebViewScreen,
      ),
    },
  },
};
