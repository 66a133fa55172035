export { AppStateProvider, useAppStates } from './AppStateProvider';
export {
  FeatureToggleContext,
  type FeatureToggles,
  useFeatureToggle,
} from './FeatureToggleContext';
export { isUserSignedUpAfterTWRelease } from './isUserSignedUpAfterTWRelease';
export { TrendwellProvider, useTrendwell } from './TrendwellProvider';
export { useBrazeInitializer } from './useBrazeInitializer';
export { type User, UserContext, useUser } from './useUser';
