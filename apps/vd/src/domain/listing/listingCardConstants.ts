import { ListingPriceLevel } from '@vd/base/constants/listingCodes';
import { type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import type { ValueOf } from '@vd/base/constants/ValueOf';

/** Of a card and its buttons while they are pressed. */
export const LISTING_CARD_ACTIVE_OPACITY = 0.6;

export const LIST_CARD_HEADER_MORE_ICON_HIT_SLOP = { left: 12, right: 12, top: 10, bottom: 10 };

/** How much further than its own height the footer of the list moves. */
export const FLOATING_FOOTER_MOVE_DISTANCE = 50;

// A product whose price has gone down, or up.
export const DOWN_PRICE_LEVELS: readonly string[] = [
  ListingPriceLevel.Low,
  ListingPriceLevel.VeryLow,
];
export const UP_PRICE_LEVELS: readonly string[] = [
  ListingPriceLevel.High,
  ListingPriceLevel.VeryHigh,
];

/** The order in which a card lists what has ended. What is not named comes first. */
export const LIST_PRODUCT_EXPIRY_ORDER: readonly ProductType[] = [
  ProductTypes.Repost,
  ProductTypes.Zippon,
  ProductTypes.BoostV2,
  ProductTypes.Lumeno,
  ProductTypes.RankedLumeno,
];

export const ListingVersion = {
  /** Made in the newer creation flow, and edited there. */
  V3: 'v3',
} as const;

// The way of an agent who changes between the two portals of Malaysia.
export const VD2ORL = 'VD2ORL';
export const ORL2VD = 'ORL2VD';

// What the services find in the performance of a listing, and what they advise.

export const SmartInsightState = { Positive: 'positive', Negative: 'negative' } as const;
export type SmartInsightState = ValueOf<typeof SmartInsightState>;

export const SmartInsightAction = {
  Zippon: 'zippon',
  KeepUpTheGoodWork: 'keep_up_the_good_work',
  IncreaseBudget: 'increase_budget',
  IncreasePriority: 'increase_priority',
  IncreasePromoteBudget: 'increase_promote_budget',
  IncreasePromotePriority: 'increase_promote_priority',
  PromoteUnlock: 'promote_unlock',
  Promote: 'promote',
} as const;
export type SmartInsightAction = ValueOf<typeof SmartInsightAction>;

export const SmartInsightContext = {
  LeadGrowthAboveThreshold: 'lead_growth_above_threshold',
  LeadShareAboveThreshold: 'lead_share_above_threshold',
  LeadGrowthPositive: 'lead_growth_positive',
  LeadGrowthNegative: 'lead_growth_negative',
} as const;
export type SmartInsightContext = ValueOf<typeof SmartInsightContext>;

/** The advice that is followed by a promotion of the listing. */
export const SMART_INSIGHT_PROMOTE_ACTIONS: readonly SmartInsightAction[] = [
  SmartInsightAction.IncreasePriority,
  SmartInsightAction.IncreaseBudget,
  SmartInsightAction.IncreasePromotePriority,
  SmartInsightAction.IncreasePromoteBudget,
  SmartInsightAction.PromoteUnlock,
  SmartInsightAction.Promote,
];
