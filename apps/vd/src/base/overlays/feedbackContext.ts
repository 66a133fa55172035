import { NOOP } from '@vd/base/constants/defaults';
import { createContext } from 'react';

export const FeedbackType = { Lcv3: 'Lcv3' } as const;

export interface FeedbackData {
  type: (typeof FeedbackType)[keyof typeof FeedbackType];
  /** The id of the listing that was created. */
  metadata: number | string;
}

export interface FeedbackPrompt {
  /** Takes the place of a prompt that is still open. */
  show(data: FeedbackData): void;
  close(): void;
}

export const feedbackContext = createContext<FeedbackPrompt>({ show: NOOP, close: NOOP });
