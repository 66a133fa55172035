import { useStore } from '@vd/shell/hooks';
import type { AppStore } from '@vd/state/AppStore';

/** What a card asks of the performance of listings. */
interface PerformanceInsights {
  listingPerformanceInsightsService: {
    /** The agent has been pointed to the button. */
    isPerformanceBtnTooltipDismissed: boolean;
  };
}

/** Nothing while the app does not have it. The caller observes the store. */
export function usePerformanceInsights() {
  const store: AppStore & Partial<PerformanceInsights> = useStore();
  return store.listingPerformanceInsightsService;
}
