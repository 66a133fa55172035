/*
 * Ties the stored answer of the current agent to React state. It is read at the first render and
 * on each refreshVisibility, which callers run when time may have passed.
 */
import { useAtomValue } from 'jotai';
import { useCallback, useMemo, useState } from 'react';
import { agentIdAtom } from '../../state/rootAtoms';
import type { FeedbackType } from './FeedbackType';
import { calculateVisibilityState, persistAgentFeedback } from './feedbackStorage';

export function useFeedbackStorage() {
  const agentId = useAtomValue(agentIdAtom);
  const [state, setState] = useState(() => calculateVisibilityState(agentId));

  const refreshVisibility = useCallback(
    () => setState(calculateVisibilityState(agentId)),
    [agentId],
  );
  const saveFeedback = useCallback(
    (selectedFeedback: FeedbackType) => {
      // Storage comes first: if the write fails, the earlier state stays.
      if (persistAgentFeedback(agentId, selectedFeedback)) {
        setState({ isVisible: true, selectedFeedback });
      }
    },
    [agentId],
  );

  return useMemo(
    () => ({ ...state, saveFeedback, refreshVisibility }),
    [state, saveFeedback, refreshVisibility],
  );
}
