import { useScreenEventTracker } from '@core/analytics';
import { succeededOr } from '@core/result';
import { useStore } from 'jotai';
import { getTvpAnalyticsPayload } from '../../draft/analytics';
import { listingCreationEventTrackingAtom } from '../../draft/listingAtoms';
import { currentUserResultAtom } from '../../draft/resultAtoms';

/** Reports what the agent does about credits. */
export function useCreditTracker() {
  const track = useScreenEventTracker();
  const store = useStore();
  return (label: string, details?: Record<string, unknown>) => {
    const tracking = store.get(listingCreationEventTrackingAtom);
    if (!tracking) return;
    const agent = succeededOr(store.get(currentUserResultAtom), undefined);
    track(tracking.event, {
      ...tracking.payload,
      ...getTvpAnalyticsPayload(agent),
      ...details,
      label,
    });
  };
}
