import { useValue } from '@vd/shell/hooks/useValue';
import { lazy, type PropsWithChildren } from 'react';
import { Layer } from '../Layer';
import { useShown } from '../useShown';
import { type FeedbackData, FeedbackType, feedbackContext } from './feedbackContext';

const prompts = {
  [FeedbackType.Lcv3]: lazy(async () => ({
    default: (await import('./ListingCreationFeedback')).ListingCreationFeedback,
  })),
};

/** Asks the agent for more words on something that was not liked. */
export function FeedbackProvider({ children }: PropsWithChildren) {
  const feedback = useShown<FeedbackData>();
  const value = useValue({ show: feedback.show, close: feedback.close });
  return (
    <feedbackContext.Provider value={value}>
      {children}
      <Layer shown={feedback}>
        {(data) => {
          const Prompt = prompts[data.type];
          return Prompt && <Prompt {...data} onClose={feedback.close} onConfirm={feedback.close} />;
        }}
      </Layer>
    </feedbackContext.Provider>
  );
}
