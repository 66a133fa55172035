import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes } from '@vd/base/navigation/FeatureRoutes';
import {
  PRICE_REVISION_ONBOARDING,
  PROMOTED_LISTING_ONBOARDING,
  ZIPPON_ONBOARDING,
} from '@vd/base/navigation/routes';

export const onboardingRoutes: FeatureRoutes = {
  root: {
    [ZIPPON_ONBOARDING]: {
      screen: lazyScreen(
        async () =>
          (await import('@vd/features/ad-products/introductions/onboarding/ZipponOnboardingScreen'))
            .ZipponOnboardingScreen,
      ),
    },
  },
  main: {
    [PROMOTED_LISTING_ONBOARDING]: {
      screen: lazyScreen(
        async () =>
          (
            await import(
              '@vd/features/promoted-listings/onboarding/PromotedListingOnboardingScreen'
            )
          ).PromotedListingOnboardingScreen,
      ),
    },
    [PRICE_REVISION_ONBOARDING]: {
      screen: lazyScreen(
        async () =>
          (
            await import(
              '@vd/features/promoted-listings/onboarding/price-revision/PriceRevisionOnboardingScreen'
            )
          ).PriceRevisionOnboardingScreen,
      ),
    },
  },
};
