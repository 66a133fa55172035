import { useMemo } from 'react';
import { createAnalyticsGroups } from './createAnalyticsGroups';
import { useSegment } from './useSegment';

export function useAnalytics() {
  const analytics = useSegment();
  return useMemo(() => createAnalyticsGroups(analytics), [analytics]);
}
