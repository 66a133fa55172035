import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import { isDraft } from '@vd/domain/listing/facts/listingStates';
import { useStore } from '@vd/domain/useStore';
import { useState } from 'react';
import { getIsAvailabilityStatusTipVisible } from '../availability/getIsAvailabilityStatusTipVisible';

/** How a card shows the listing's performance. The caller observes the store. */
export function useFlags({ item, listingPosition }: Pick<CardContext, 'item' | 'listingPosition'>) {
  const { features, appState, listingPerformanceInsightsService } = useStore();
  const isOtherTipVisible = getIsAvailabilityStatusTipVisible(
    appState.hasListingAvailabilityTipShown,
  );
  const [wasOtherTipVisible] = useState(isOtherTipVisible);
  return {
    showNewPerformanceFlow: !isDraft(item) && !!features.data.performanceListingInsights,
    showPerformanceBtnTooltip:
      listingPosition === 1 &&
      !listingPerformanceInsightsService.isPerformanceBtnTooltipDismissed &&
      // One hint a visit.
      !isOtherTipVisible &&
      !wasOtherTipVisible,
  };
}
