import { lazyScreen } from '@core/navigation';
import type { Feature } from '@orl/base/navigation/Feature';
import { LISTING_CREATION_V3 } from '@orl/base/navigation/routeNames';

export const listings: Feature = {
  screens: {
    [LISTING_CREATION_V3]: {
      screen: lazyScreen(async () => (await import('./ListingCreationV3')).ListingCreationV3),
    },
  },
};
