import { useStore } from '@vd/shell/hooks';
import { useEffect } from 'react';

/** Reads the numbers whenever the period changes. */
export function useListingPerformanceOverview(params: { start_date?: string; end_date?: string }) {
  const { fetchListingPerformanceOverview } = useStore().listingPerformanceInsightsService;
  const { start_date, end_date } = params;
  const refetch = () => fetchListingPerformanceOverview(params);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the period alone calls for other numbers
  useEffect(() => {
    if (start_date && end_date) refetch();
  }, [start_date, end_date]);
  return { refetch };
}

/** Reads the days on which the price changed whenever the period does. */
export function useListingPerformanceUpdates(params: { fromDate?: string; toDate?: string }) {
  const { fetchListingPerformanceUpdates } = useStore().listingPerformanceInsightsService;
  const { fromDate, toDate } = params;

  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  useEffect(() => {
    if (fromDate && toDate) fetchListingPerformanceUpdates(params);
  }, [fromDate, toDate]);
}
