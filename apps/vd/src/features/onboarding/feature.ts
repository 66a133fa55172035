import type { Feature } from '@vd/base/navigation/Feature';
import { onboardingRoutes } from './onboardingRoutes';

export const onboarding: Feature = {
  routes: onboardingRoutes,
};
