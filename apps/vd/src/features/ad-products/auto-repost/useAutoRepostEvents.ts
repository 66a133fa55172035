import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { AutoRepostAnalyticsMapper } from '@vd/domain/listing/analytics/AutoRepostAnalyticsMapper';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { ADPRODUCT_CATEGORY_AUTOREPOST } from '@vd/domain/listing/products/events';

type Facts = Parameters<AutoRepostAnalyticsMapper['map']>[0];

/** Reports how an agent plans the reposts of a listing. */
export function useAutoRepostEvents(listing: ManagedListing) {
  const { adproductAnalytics } = useAnalytics();
  return (action: string, facts: Facts) =>
    adproductAnalytics.sendAnalytics(
      ADPRODUCT_CATEGORY_AUTOREPOST,
      action,
      new AutoRepostAnalyticsMapper({ listing }).map(facts),
    );
}
