import type { FormatMessage } from '@vd/shell/utilities/text';

/** The lowest and the highest rating that the words of a text fit. */
const bands = [
  [0.3, 1.2, 'agent_rating_review.rating.rate.2'],
  [1.3, 2.2, 'agent_rating_review.rating.rate.3'],
  [2.3, 3.2, 'agent_rating_review.rating.rate.4'],
  [3.3, 4.2, 'agent_rating_review.rating.rate.5'],
  [4.3, 5, 'agent_rating_review.rating.rate.6'],
] as const;

/** A rating in words. */
export function rateHelper(formatMessage: FormatMessage, rating = 0) {
  const [, , id = 'agent_rating_review.rating.rate.1'] =
    bands.find(([lowest, highest]) => rating >= lowest && rating <= highest) ?? [];
  return formatMessage({ id });
}
