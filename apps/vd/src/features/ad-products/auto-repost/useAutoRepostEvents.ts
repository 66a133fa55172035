import type { ManagedListing } from '@vd/features/listings/model';
import { AutoRepostAnalyticsMapper } from '@vd/shell/analytics/mappers';
import { useAnalytics } from '@vd/shell/hooks';
import { ADPRODUCT_CATEGORY_AUTOREPOST } from '../events';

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
