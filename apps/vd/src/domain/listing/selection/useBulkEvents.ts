import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import { BulkActionsAnalyticsMapper } from '../analytics/BulkActionsAnalyticsMapper';

type Facts = Parameters<BulkActionsAnalyticsMapper['map']>[0];

/** Reports what is done with many listings at once. */
export function useBulkEvents() {
  const { listings } = useStore();
  const { bulkActionsAnalytics } = useAnalytics();
  return (event: string, facts: Facts) => {
    const mapper = new BulkActionsAnalyticsMapper({
      isDeeplinkFromNotification: listings.isDisplayedListingFromNotification,
      currentCampaign: listings.currentCampaign,
    });
    bulkActionsAnalytics.sendAnalytics(event, mapper.map(facts));
  };
}
