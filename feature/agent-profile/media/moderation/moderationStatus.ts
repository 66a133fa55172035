import type { Result } from '@core/result';
import type { ModerationResponse } from '@core/services/media-moderation';

export const moderationFailure = 'Server error: Unable to check file content. Please try again';

type Moderation = Result<ModerationResponse> | undefined;

const verdictOf = (result: Moderation) =>
  result?.status === 'success' ? { ...result.data, ...result.data.data } : {};

const isSuspended = (result: Moderation) => verdictOf(result).decision === 'suspend';

const messageOf = (exception: unknown) =>
  (exception instanceof Error && exception.message) || moderationFailure;

/** What a thumbnail shows of the check of its medium. */
export const deriveModerationStatus = (result: Moderation) => ({
  isLoading: result?.status === 'loading',
  isSuspended: isSuspended(result),
  errorLabel: result?.status === 'failure' ? messageOf(result.exception) : undefined,
  detections: verdictOf(result).detections ?? [],
});

export type ModerationStatus = ReturnType<typeof deriveModerationStatus>;

/** Whether a post has to wait for the check of its medium, or for another medium. */
export const isModerationBlocked = (result: Moderation) =>
  result !== undefined && (result.status !== 'success' || isSuspended(result));
