import {
  ListingInsightsGaugeLevel as Level,
  ListingInsightsCardVariant as Variant,
} from '../constants';

interface Verdict {
  /** Without one the listing cannot be rated. */
  level?: Level;
  /** Whether a paid product would help. */
  hasAdvice?: boolean;
}

/** What the card shows of each rating. Its texts stand under "health." and the name of the rating. */
export const verdicts: Record<Variant, Verdict> = {
  [Variant.NeedsAttention]: { level: Level.Poor, hasAdvice: true },
  [Variant.OnPar]: { level: Level.Average, hasAdvice: true },
  [Variant.DoingGreat]: { level: Level.Good },
  [Variant.FewCompetitors]: {},
  [Variant.NotEnoughDaysLive]: {},
};
