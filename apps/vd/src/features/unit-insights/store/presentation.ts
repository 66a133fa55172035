import type { ValueOf } from '@vd/base/constants/ValueOf';

/** Whether the period in which a sale costs seller's stamp duty is over. */
export const SsdStatus = { Complete: 'COMPLETE' } as const;

export const Tenure = { Leasehold: 'Leasehold', Freehold: 'Freehold' } as const;
export type Tenure = ValueOf<typeof Tenure>;

export const CardBackgroundType = {
  White: 'white',
  Grey: 'grey',
  Surface: 'surface',
  Transparent: 'transparent',
} as const;
export type CardBackgroundType = ValueOf<typeof CardBackgroundType>;

/** The controls that a card may offer, and what is sent. */
export const FeedbackType = {
  Standard: 'standard',
  Link: 'link',
  ThumbsUpDown: 'thumbs',
  Rating: 'rating',
  Like: 'LIKE',
  Dislike: 'DISLIKE',
} as const;
export type FeedbackType = ValueOf<typeof FeedbackType>;

export const ValuationFeedbackOption = {
  ValueHigh: 'value_high',
  ValueLow: 'value_low',
  RangeBig: 'range_big',
  RangeSmall: 'range_small',
  Other: 'other',
} as const;
export type ValuationFeedbackOption = ValueOf<typeof ValuationFeedbackOption>;

export const Product = {
  Lpi: 'LPI',
  UnitInsights: 'UNIT_INSIGHTS',
  ProjectInsights: 'PROJECT_INSIGHTS',
  Canvasser: 'CANVASSER',
} as const;
export type Product = ValueOf<typeof Product>;

/** The section that a feedback is about. */
export const Module = {
  UnitHighlights: 'UNIT_HIGHLIGHTS',
  UnitValuationEstimate: 'UNIT_VALUATION_ESTIMATE',
  UnitPastTransactions: 'UNIT_PAST_TRANSACTIONS',
  UnitSimilarTransactions: 'UNIT_SIMILAR_TRANSACTIONS',
  ProjectHighlights: 'PROJECT_HIGHLIGHTS',
  ProjectValuationEstimate: 'PROJECT_VALUATION_ESTIMATE',
  ProjectPastTransactions: 'PROJECT_PAST_TRANSACTIONS',
  ProjectSimilarTransactions: 'PROJECT_SIMILAR_TRANSACTIONS',
  AllListingsOverview: 'ALL_LISTINGS_OVERVIEW',
} as const;
export type Module = ValueOf<typeof Module>;

/** How near similar listings are: in the same project, or in a cell of the H3 grid. */
export const ResolutionLevels = {
  ProjectId: 'projectId',
  H3Res7: 'h3_res_7',
  H3Res8: 'h3_res_8',
} as const;
export type ResolutionLevels = ValueOf<typeof ResolutionLevels>;
