import { segmentClient } from '@platform/analytics';
import { NOOP } from '@vd/base/constants/defaults';
import { createContext } from 'react';
import type { SegmentAnalytics } from './createSegmentAnalytics';

export const segmentAnalyticsContext = createContext<SegmentAnalytics>({
  client: segmentClient,
  sendEvent: NOOP,
  sendNewStructuredEvent: NOOP,
  sendPageView: NOOP,
  segmentIdentify: NOOP,
});
