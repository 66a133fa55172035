import type { Review } from '@vd/domain/ratings/Review';
import { ApprovalStatus, ChallengeStatus } from '@vd/domain/ratings/reviewStatuses';

export const isRejected = ({ approval }: Review) => approval === ApprovalStatus.Rejected;

/** Visitors of the agent's profile do not see the review. */
export const isHidden = (review: Review) =>
  isRejected(review) ||
  !!review.challengeApprovedTime ||
  review.challenge === ChallengeStatus.Pending;

/** Only once, and only to what everybody can read. */
export const mayReply = (review: Review) =>
  review.approval === ApprovalStatus.Approved && !isHidden(review) && !review.replies?.length;

/** Only once. The caller has seen to it that the review has a history. */
export const mayAppeal = ({ challenge, rejectedTime }: Review) => !challenge && !rejectedTime;
