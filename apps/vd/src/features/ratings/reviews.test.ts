import type { Review } from '@vd/domain/ratings/Review';
import { rateHelper } from './detail/AgentRatingReviewDetailScreen';
import { timelineOf } from './detail/AppealStatusSection';
import { getInitials } from './list/RatingCardView';
import { isHidden, mayAppeal, mayReply } from './reviewRules';

test.each([
  [' Tan mei Ling ', 'TM'],
  ['Tan  Mei', 'T'],
  ['', 'R'],
])('the initials of "%s" are %s', (name, initials) => {
  expect(getInitials(name)).toBe(initials);
});

test.each([
  [undefined, 1],
  [0.3, 2],
  [2.2, 3],
  [4.25, 1],
  [4.3, 6],
  [5.1, 1],
])('a rating of %s has the words %s', (rating, number) => {
  expect(rateHelper(({ id }) => id, rating)).toBe(`agent_rating_review.rating.rate.${number}`);
});

const approved = { approval: 'APPROVED', approvedTime: 1 };
const rejected = { approval: 'REJECTED', rejectedTime: 1 };
const reply = { reply: 'Thanks', replyDate: 2 };

test.each<[string, Partial<Review>, string, string]>([
  ['new', approved, 'reply appeal', '1+'],
  ['answered', { ...approved, replies: [reply] }, 'appeal', '1+'],
  ['rejected', rejected, 'hidden', '2-'],
  ['appealed', { ...approved, challenge: 'PENDING', challengedTime: 2 }, 'hidden', '3- 1+'],
  [
    'removed',
    { ...approved, challenge: 'SUSTAINED', challengedTime: 2, challengeApprovedTime: 3 },
    'hidden',
    '4- 3- 1+',
  ],
  [
    'kept',
    { ...approved, challenge: 'OVERRULED', challengedTime: 2, challengeRejectedTime: 3 },
    'reply',
    '5+ 3- 1+',
  ],
  [
    'rejected, then brought back',
    { ...rejected, challenge: 'SUSTAINED', challengedTime: 2, challengeApprovedTime: 3 },
    'hidden',
    '5+ 3+ 2-',
  ],
])('what may be done about a review that is %s', (_, fields, expected, history) => {
  const review = { recordId: 1, ...fields };
  const found = [
    isHidden(review) && 'hidden',
    mayReply(review) && 'reply',
    mayAppeal(review) && 'appeal',
  ];
  expect(found.filter(Boolean).join(' ')).toBe(expected);
  const timeline = timelineOf(review).map(
    ({ textId, isShown }) => `${textId.at(-1)}${isShown ? '+' : '-'}`,
  );
  expect(timeline.join(' ')).toBe(history);
});
