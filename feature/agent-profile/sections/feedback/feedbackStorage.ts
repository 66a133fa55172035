import { openStore } from '@platform/storage/openStore';
import type { FeedbackType } from './FeedbackType';

interface VisibilityState {
  isVisible: boolean;
  selectedFeedback?: FeedbackType;
}
type AgentId = number | undefined;

const hour = 60 * 60_000;
/** So long the answer shows, and so long nobody is asked again. */
const answerStays = 24 * hour;
const silence = 10 * 24 * hour;

export const feedbackStore = openStore('feature.agents.feedback');
const getStorageKey = (agentId: AgentId) => `agent_feedback_data_${agentId}`;

/** Keeps an answer on this phone, and tells whether that went well. */
export function persistAgentFeedback(agentId: AgentId, feedbackType: FeedbackType) {
  try {
    const answer = { submittedAt: Date.now(), feedbackType, agentId: String(agentId) };
    feedbackStore.set(getStorageKey(agentId), JSON.stringify(answer));
    return true;
  } catch {
    return false;
  }
}

/** Whether the agent is asked now, and what they answered a moment ago. */
export function calculateVisibilityState(agentId: AgentId): VisibilityState {
  if (!agentId) return { isVisible: true };
  try {
    const text = feedbackStore.getString(getStorageKey(agentId));
    if (!text) return { isVisible: true };
    const { submittedAt, feedbackType } = JSON.parse(text);
    const elapsed = Date.now() - submittedAt;
    if (elapsed < answerStays) return { isVisible: true, selectedFeedback: feedbackType };
    if (elapsed < silence) return { isVisible: false };
    feedbackStore.remove(getStorageKey(agentId));
  } catch {
    // An answer that cannot be read is none.
  }
  return { isVisible: true };
}
