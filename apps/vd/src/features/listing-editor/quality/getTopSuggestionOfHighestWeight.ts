import type { Country } from '@vd/base/constants/markets';
import { IDEAL_QUALITY_SCORE, type QualityCriterion } from './IDEAL_QUALITY_SCORE';

/** What would raise the score of a listing most, the best first. */
export function getTopSuggestionOfHighestWeight(
  criteria: readonly QualityCriterion[],
  market: Country,
  scores: Readonly<Partial<Record<string, number>>>,
  propertyTypeGroup: string | null | undefined,
  count = 3,
) {
  const isConcerned = ({ property_type_group: groups }: QualityCriterion) =>
    propertyTypeGroup === null ||
    groups.length === 0 ||
    (propertyTypeGroup !== undefined && groups.includes(propertyTypeGroup));
  return (criteria.length > 0 ? criteria : IDEAL_QUALITY_SCORE[market])
    .filter((criterion) => scores[criterion.key] === 0 && isConcerned(criterion))
    .sort((one, other) => other.weight - one.weight)
    .slice(0, count);
}
