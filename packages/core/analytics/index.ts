export { segmentClient } from '@platform/analytics';
export { EventPropertiesPlugin } from './EventPropertiesPlugin';
export { type ScreenEvent, useScreenEventTracker } from './useScreenEventTracker';
