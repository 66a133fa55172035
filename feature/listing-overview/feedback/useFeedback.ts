import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { listingOverviewAgentIdAtom, submitFeedbackActionAtom } from '../atoms';
import { useListingOverviewContext } from '../ListingOverviewProvider';

/** Sends what the agent thinks of the report. The host says thanks. */
export function useFeedback() {
  const { showFeedbackSuccess } = useListingOverviewContext();
  const agentId = useAtomValue(listingOverviewAgentIdAtom);
  const submit = useSetAtom(submitFeedbackActionAtom);
  const [loading, setLoading] = useState(false);

  // Whoever still waits then hears nothing more.
  useEffect(
    () => () => {
      submit(null);
    },
    [submit],
  );

  /** Rejects when the feedback was not taken. */
  async function submitFeedback(value: string, comment: string) {
    if (!value) return;
    setLoading(true);
    try {
      const outcome = await submit({ agentId, value, comment });
      if (outcome?.status === 'failure') throw outcome.exception;
      if (outcome) showFeedbackSuccess?.();
    } finally {
      setLoading(false);
    }
  }

  return { loading, submitFeedback };
}
