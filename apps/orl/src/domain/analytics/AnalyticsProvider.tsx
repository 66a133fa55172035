import { segmentClient } from '@core/analytics';
import { SegmentProvider } from '@platform/analytics';
import type { PropsWithChildren } from 'react';

export const AnalyticsProvider = ({ children }: PropsWithChildren) => (
  <SegmentProvider client={segmentClient}>{children}</SegmentProvider>
);
