export { AnalyticsProvider } from './AnalyticsProvider';
export { MEDIA_ANALYTICS_ACTIONS } from './MEDIA_ANALYTICS_ACTIONS';
export { NotificationAnalyticsActions } from './NotificationAnalyticsActions';
export { useAnalytics } from './useAnalytics';
export { useSegment } from './useSegment';
