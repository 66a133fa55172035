import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';

/** Tells which agent did something with the reviews, and on which screen. */
export function useFeedbackAnalytics() {
  const { agentId } = useStore().auth;
  const { agentFeedbackAnalytics } = useAnalytics();
  return (
    event: string,
    details: { screen_name: string; [key: string]: unknown },
    label = 'Event',
  ) =>
    agentFeedbackAnalytics.sendAnalytics(
      event,
      { eventPayLoad: JSON.stringify({ agent_id: agentId, ...details }) },
      label,
    );
}
