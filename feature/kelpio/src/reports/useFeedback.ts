import { useAtomValue, useSetAtom } from 'jotai';
import { submitFeedbackActionAtom, submitFeedbackResultAtom } from './reportAtoms';
import { useAnnounce } from './useAnnounce';

export function useFeedback() {
  const announce = useAnnounce('feedbackSubmission');
  const submit = useSetAtom(submitFeedbackActionAtom);
  return {
    isLoading: useAtomValue(submitFeedbackResultAtom)?.status === 'loading',
    /** Resolves with whether the service has it. */
    async submitFeedback(feedback: { subject: string; message: string }) {
      const outcome = await submit(feedback);
      if (outcome) announce(outcome);
      return outcome?.status === 'success';
    },
  };
}
