import { useValue } from '@vd/base/hooks/useValue';
import {
  type FeedbackData,
  FeedbackType,
  feedbackContext,
} from '@vd/base/overlays/feedbackContext';
import { Layer } from '@vd/kit/overlays/Layer';
import { useShown } from '@vd/kit/overlays/useShown';
import { lazy, type PropsWithChildren } from 'react';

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
