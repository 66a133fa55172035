import type { Review } from '../Review';
import { isRejected } from '../reviewRules';

type Entry = readonly [
  time:
    | 'approvedTime'
    | 'rejectedTime'
    | 'challengedTime'
    | `challenge${'Approved' | 'Rejected'}Time`,
  /** Whether visitors see the review from then on; an appeal turns that around if it was rejected. */
  isShown: boolean,
  text: 1 | 2 | 3 | 'outcome',
];

const entries: Entry[] = [
  ['approvedTime', true, 1],
  ['rejectedTime', false, 2],
  ['challengedTime', false, 3],
  ['challengeApprovedTime', false, 'outcome'],
  ['challengeRejectedTime', true, 'outcome'],
];

/** What has become of a review, the newest first. */
export const timelineOf = (review: Review) =>
  entries
    .flatMap(([field, isShownBefore, text]) => {
      const time = review[field];
      if (!time) return [];
      const isAppeal = field.startsWith('challenge');
      const isShown = isAppeal && isRejected(review) ? !isShownBefore : isShownBefore;
      const number = text === 'outcome' ? (isShown ? 5 : 4) : text;
      return { time, isShown, textId: `agent_rating_review.appeal.status.${number}` };
    })
    .sort((one, other) => other.time - one.time);
