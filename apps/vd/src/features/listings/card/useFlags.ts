import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import { isDraft } from '@vd/domain/listing/facts/listingStates';
import { useStore } from '@vd/domain/useStore';
import { getIsAvailabilityStatusTipVisible } from '../availability/getIsAvailabilityStatusTipVisible';

/** How a card shows the listing's performance. The caller observes the store. */
export function useFlags({ item, listingPosition }: Pick<CardContext, 'item' | 'listingPosition'>) {
  const { features, appState, listingPerformanceInsightsService } = useStore();
  return {
    showNewPerformanceFlow: !isDraft(item) && !!features.data.performanceListingInsights,
    showPerformanceBtnTooltip:
      listingPosition === 1 &&
      !listingPerformanceInsightsService.isPerformanceBtnTooltipDismissed &&
      // One hint after the other.
      !getIsAvailabilityStatusTipVisible(appState.hasListingAvailabilityTipShown),
  };
}
