/*
 * Posts a dislike with a comment to the feedback service and holds the outcome as state for the
 * caller to draw. A submission clears the last outcome, raises `loading`, and ends with either
 * `success` or `error` set.
 */
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { FeedbackService } from '@vd/domain/feedback/FeedbackService';
import { useStore } from '@vd/domain/useStore';
import { useState } from 'react';
import { FeedbackType, Product } from '../store/presentation';

/**
 * Anything can be thrown in JavaScript; what is not an Error is turned into one with its text as
 * the message.
 */
const asError = (failure: unknown) =>
  failure instanceof Error ? failure : new Error(String(failure));

/** Tells the operator that an insight is wrong. */
export function useFeedbackSubmission() {
  const { appState, auth } = useStore();
  const [error, setError] = useState<Error>();
  const [success, setSuccess] = useState(false);
  const [loading, setLoading] = useState(false);

  // A failed post does not reject this promise: callers learn of it from `error`, not from a
  // catch.
  const submitFeedback = async (comment: string, inputData: unknown) => {
    setError(undefined);
    setSuccess(false);
    setLoading(true);
    try {
      const reply = await new FeedbackService({
        appStateStore: appState,
        authStore: auth,
        feedbackType: FeedbackType.Dislike,
        product: Product.UnitInsights,
        comment,
        inputData,
      }).postFeedback();
      // Nothing comes back when the phone is offline, and then nothing was sent.
      if (reply === undefined) throw new Error(NO_INTERNET_ERROR);
      // A returned Error is thrown so that it takes the same way to `error` as one that was
      // thrown.
      if (reply instanceof Error) throw reply;
      setSuccess(true);
    } catch (failure) {
      setError(asError(failure));
    } finally {
      setLoading(false);
    }
  };

  return {
    error,
    success,
    loading,
    submitFeedback,
    clearError: () => setError(undefined),
    clearSuccess: () => setSuccess(false),
  };
}
