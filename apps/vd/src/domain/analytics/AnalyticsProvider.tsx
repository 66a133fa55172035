import { SegmentProvider, segmentClient } from '@platform/analytics';
import type { PropsWithChildren } from 'react';
import { UTMProvider } from './campaign/UTMProvider';
import { SegmentAnalyticsProvider } from './SegmentAnalyticsProvider';

/** The way to product analytics for everything in it. */
export const AnalyticsProvider = ({ children }: PropsWithChildren) => (
  <SegmentProvider client={segmentClient}>
    <UTMProvider>
      <SegmentAnalyticsProvider>{children}</SegmentAnalyticsProvider>
    </UTMProvider>
  </SegmentProvider>
);
