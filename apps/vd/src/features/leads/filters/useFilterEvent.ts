import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import { LEAD_MANAGEMENT_FILTER_SEARCH } from '../events';
import { mapFilterForEvent } from './mapFilterForEvent';

/** Tells analytics what the list is narrowed to, once it has been narrowed. */
export function useFilterEvent() {
  const { leads } = useStore();
  const { leadManagementAnalytics } = useAnalytics();
  return () => {
    const properties = mapFilterForEvent(leads, false);
    leadManagementAnalytics.sendAnalytics(LEAD_MANAGEMENT_FILTER_SEARCH, properties, 'event');
  };
}
