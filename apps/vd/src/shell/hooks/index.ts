export { useAppStateUtils } from '@core/lifecycle';
export {
  MEDIA_ANALYTICS_ACTIONS,
  NotificationAnalyticsActions,
  useAnalytics,
  useSegment,
} from '@vd/shell/analytics';
export {
  AgentAccountSubType,
  NATIVE_AGENT_PROFILE_V2_FEATURE_KEY,
  useNativeAgentProfile,
  useProfileV2,
  useVendaroNudges,
} from './agentProfile';
export { useIsAgentRatingAvailable, useIsAvailableLeadManagement, useUpsell } from './availability';
export { usePublishListingConfirmationAlert } from './confirmations/usePublishListingConfirmationAlert';
export { useReactivateListingConfirmationAlert } from './confirmations/useReactivateListingConfirmationAlert';
export { useRepostListingConfirmationAlert } from './confirmations/useRepostListingConfirmationAlert';
export { useMediaScreenScroll } from './mediaScrollContext';
export {
  useAlertDialog,
  useFeedback,
  useForceUpdateScreen,
  useFullScreenLoading,
  useGlobalAlertTessel,
  useGlobalSnackbar,
  useGlobalToast,
  useMediaScreenModal,
  useMenu,
  useTooltip,
} from './overlays';
export { useAxUtils } from './useAxUtils';
export { useBackHandler } from './useBackHandler';
export { useFocusEffectBackHandler } from './useFocusEffectBackHandler';
export { useKeyboardHeight } from './useKeyboardHeight';
export { useMediaPermissions } from './useMediaPermissions';
export { useMultiselectLimitAlert } from './useMultiselectLimitAlert';
export { usePrevious } from './usePrevious';
export { useStore } from './useStore';
export { useSuccessAlertInterval } from './useSuccessAlertInterval';
export { useValue } from './useValue';
export { useVendaroPulse } from './useVendaroPulse';
