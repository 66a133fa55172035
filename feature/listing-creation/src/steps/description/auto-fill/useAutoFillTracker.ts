import { useScreenEventTracker } from '@core/analytics';
import { succeededOr } from '@core/result';
import { useStore } from 'jotai';
import { getTvpAnalyticsPayload } from '../../../draft/analytics';
import type { AUTO_FILL_V2_ANALYTICS_ACTION } from '../../../draft/description/autoFill';
import { descriptionEventTrackingAtom } from '../../../draft/description/descriptionStep';
import { currentUserResultAtom } from '../../../draft/resultAtoms';

type Action = typeof AUTO_FILL_V2_ANALYTICS_ACTION;

/** Reports what the agent does with AI texts, and for the more important events who the agent is. */
export function useAutoFillTracker() {
  const track = useScreenEventTracker();
  const store = useStore();
  return (label: Action[keyof Action], details?: Record<string, unknown>) => {
    const tracking = store.get(descriptionEventTrackingAtom);
    if (!tracking) return;
    const agent = details && succeededOr(store.get(currentUserResultAtom), undefined);
    track(tracking.event, {
      ...(details && getTvpAnalyticsPayload(agent)),
      ...tracking.listingCreationEventPayload,
      ...details,
      label,
    });
  };
}
