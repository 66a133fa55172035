import type { ListingCreationEntity } from '@core/local-database';
import { isSame } from '../../base/isSame';
import { MAX_HEADLINE_LENGTH } from './listingTexts';

interface Texts {
  headline: string;
  description: string;
}

/** The agent's own texts, and what AI made of them for the other portal. */
export interface RewrittenTexts {
  texts: Texts;
  rewritten: Texts;
}

/** The beginning of a headline that portals take whole, up to the end of a word. */
export function fittingHeadline(headline: string) {
  const text = headline.trim();
  if (text.length <= MAX_HEADLINE_LENGTH) return text;
  const [words] = /^.+(?=\s)/.exec(text.slice(0, MAX_HEADLINE_LENGTH + 1)) ?? [];
  return (words ?? text.slice(0, MAX_HEADLINE_LENGTH)).replace(/[\s,;:–-]+$/, '');
}

/** Whether two states of a draft have the same own texts, or the same for the other portal. */
export const hasSameTexts = (
  one: ListingCreationEntity,
  other: ListingCreationEntity,
  whose: 'primary' | 'secondary',
) =>
  one[`${whose}HeadlineText`] === other[`${whose}HeadlineText`] &&
  one[`${whose}DescriptionText`] === other[`${whose}DescriptionText`];

/** Whether the other portal's texts are still AI's, while the agent has changed the own ones since. */
export function isRewriteOutdated(draft: ListingCreationEntity) {
  if (!draft.rewrittenTexts) return false;
  const { texts, rewritten }: RewrittenTexts = JSON.parse(draft.rewrittenTexts);
  const isUntouched =
    draft.secondaryDescriptionText === rewritten.description &&
    fittingHeadline(draft.secondaryHeadlineText ?? '') === fittingHeadline(rewritten.headline);
  const { primaryHeadlineText: headline, primaryDescriptionText: description } = draft;
  return isUntouched && !isSame({ headline, description }, texts);
}
