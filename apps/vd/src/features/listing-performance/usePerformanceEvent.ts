import {
  ActionLabel,
  Category,
  Event,
  SegmentActions,
} from '@vd/domain/analytics/insightsVocabulary';
import { useSegment } from '@vd/domain/analytics/useSegment';
import { useStore } from '@vd/domain/useStore';

type Action = keyof typeof SegmentActions;

/** Not every action has one. */
const labels: Partial<Record<Action, string>> = ActionLabel;

/** Reports what an agent does with the performance of the listing that is shown. */
export function usePerformanceEvent() {
  const store = useStore().listingPerformanceInsightsService;
  const { sendEvent } = useSegment();
  return (action: Action, details?: object) =>
    sendEvent(
      Category.Lpi,
      Event.Lpi,
      { action: SegmentActions[action], listingId: store.data.listingId, ...details },
      labels[action],
    );
}
