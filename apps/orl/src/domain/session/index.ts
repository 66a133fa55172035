export {
  FeatureToggleContext,
  type FeatureToggles,
  useFeatureToggle,
} from '@orl/base/FeatureToggleContext';
export { AppStateProvider, useAppStates } from './AppStateProvider';
export { isUserSignedUpAfterTWRelease } from './isUserSignedUpAfterTWRelease';
export { TrendwellProvider, useTrendwell } from './TrendwellProvider';
export { useBrazeInitializer } from './useBrazeInitializer';
export { type User, UserContext, useUser } from './useUser';
