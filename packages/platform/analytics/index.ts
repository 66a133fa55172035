export type { AnalyticsPlugin, SegmentClient, UserInfo } from './createSegmentClient';
export { SegmentProvider, useSegmentClient } from './SegmentProvider';
export { segmentClient } from './segmentClient';
