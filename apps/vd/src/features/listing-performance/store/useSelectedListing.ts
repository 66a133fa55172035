import { useStore } from '@vd/domain/useStore';

/** The listing on show, which My Listings need not hold. For observing components. */
export function useSelectedListing(listingId: number | string) {
  const { listings, listingPerformanceInsightsService } = useStore();
  const { selectedListing } = listingPerformanceInsightsService;
  const isShown = selectedListing?.id === Number(listingId);
  return listings.getListingById(listingId) ?? (isShown ? selectedListing : undefined);
}
