import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes } from '@vd/base/navigation/FeatureRoutes';
import { ONBOARDING } from '@vd/base/navigation/routes';
import { hasOnboarding } from '@vd/domain/session/firstRoute';
import { withoutSwipe } from '@vd/kit/navigation/screenOptions';

export const onboardingRoutes: FeatureRoutes = {
  everybody: hasOnboarding()
    ? {
        [ONBOARDING]: {
          screen: lazyScreen(
            async () => (await import('./screens/OnboardingScreen')).OnboardingScreen,
          ),
          options: withoutSwipe,
        },
      }
    : {},
};
