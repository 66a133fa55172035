import type { PerformanceTrendPoint } from '@core/services/agent-insights';
import { GraphLegends, ListingInsightsCardVariant } from './enums';

/** How near a listing must be to count as a competitor. */
export const LISTING_RATING_AREA_MATCH_TYPE = 'RADIUS';

/** The tiers of the rating service. One that is missing here says nothing about a listing yet. */
export const LISTING_RATING_TIER_TO_VARIANT_MAP: Partial<
  Record<string, ListingInsightsCardVariant>
> = {
  NEEDS_ATTENTION: ListingInsightsCardVariant.NeedsAttention,
  ON_PAR: ListingInsightsCardVariant.OnPar,
  DOING_GREAT: ListingInsightsCardVariant.DoingGreat,
  FEW_COMPETITORS: ListingInsightsCardVariant.FewCompetitors,
};

/** An ad product, by the flag of the days on which it ran. */
export type AdProductFlag = {
  [Name in keyof PerformanceTrendPoint]: PerformanceTrendPoint[Name] extends boolean ? Name : never;
}[keyof PerformanceTrendPoint];

/** What the billing service charges for, by the flag that marks its days. */
export const AD_PRODUCT_ACTION_MAPPING: Partial<Record<string, AdProductFlag>> = {
  ZIPPON: GraphLegends.Zippon,
  ZIPPON_PRO: GraphLegends.ZipponPro,
  FEATURED: 'featured',
  REPOST: GraphLegends.Repost,
  PROMOTED_LISTING: GraphLegends.Promoted,
  BOOST: GraphLegends.Boost,
  SUPERBOOST: GraphLegends.SuperBoost,
};
