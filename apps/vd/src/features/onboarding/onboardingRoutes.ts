import { lazyScreen } from '@core/navigation';
import { ZIPPON_ONBOARDING } from '@vd/features/ad-products/routes';
import type { FeatureRoutes } from '@vd/shell/navigation/Routes';
import { PRICE_REVISION_ONBOARDING, PROMOTED_LISTING_ONBOARDING } from './routes';

export const onboardingRoutes: FeatureRoutes = {
  root: {
    [ZIPPON_ONBOARDING]: {
      screen: lazyScreen(
        async () => (await import('./zippon/ZipponOnboardingScreen')).ZipponOnboardingScreen,
      ),
    },
  },
  main: {
    [PROMOTED_LISTING_ONBOARDING]: {
      screen: lazyScreen(
        async () =>
          (await import('./promoted-listing/PromotedListingOnboardingScreen'))
            .PromotedListingOnboardingScreen,
      ),
    },
    [PRICE_REVISION_ONBOARDING]: {
      screen: lazyScreen(
        async () =>
          (await import('./price-revision/PriceRevisionOnboardingScreen'))
            .PriceRevisionOnboardingScreen,
      ),
    },
  },
};
