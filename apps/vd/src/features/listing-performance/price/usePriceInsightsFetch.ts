import { useStore } from '@vd/shell/hooks';
import { useCallback, useEffect } from 'react';

/**
 * Asks for what the price insights are made of: similar listings, and the price of the one on show.
 * Returns how to ask again. For observing components.
 */
export function usePriceInsightsFetch(listingId: string) {
  const { listings, listingPerformanceInsightsService: store } = useStore();
  const isKnown = !!listings.getListingById(listingId);

  const fetchSimilar = useCallback(() => {
    store.fetchPriceInsights({ listingId });
  }, [store, listingId]);
  const fetchListing = useCallback(() => {
    if (!isKnown) store.fetchSelectedListing(() => listings.askListing(listingId));
  }, [store, listings, listingId, isKnown]);

  useEffect(fetchSimilar, [fetchSimilar]);
  useEffect(fetchListing, [fetchListing]);
  return () => {
    fetchSimilar();
    fetchListing();
  };
}
