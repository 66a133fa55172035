import { Config } from '@core/env';
import { OverviewCards } from '@core/services/agent-insights/performanceCodes';
import { Countries } from '@vd/base/constants/markets';
import { useStore } from '@vd/domain/useStore';
import { productMarks } from './graphLook';

/** The products that the graph marks: beside impressions alone. The caller observes the store. */
export function useProductMarks() {
  const { features, listingPerformanceInsightsService } = useStore();
  if (listingPerformanceInsightsService.data.selectedCard !== OverviewCards.Impressions) return [];
  return productMarks(!!features.data['lpi-v2-zippon-pro-repost']).filter(
    ({ isSingaporeOnly }) => !isSingaporeOnly || Config.COUNTRY === Countries.Sg,
  );
}
