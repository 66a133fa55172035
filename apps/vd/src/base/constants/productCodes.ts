import type { ValueOf } from './ValueOf';

/** The products of a listing, and the keys of its charges with and without discount. */
export const ProductTypes = {
  Lumeno: 'lumeno',
  LumenoOriginal: 'lumeno_original',
  LumenoDiscount: 'lumeno_discount',
  RankedLumeno: 'ranked-lumeno',
  RankedLumenoOriginal: 'ranked-lumeno_original',
  RankedLumenoDiscount: 'ranked-lumeno_discount',
  BoostV2: 'boost-v2',
  BoostV2Original: 'boost-v2_original',
  BoostV2Discount: 'boost-v2_discount',
  Boost: 'boost',
  Repost: 'repost',
  RepostOriginal: 'repost_original',
  RepostDiscount: 'repost_discount',
  AutoRepost: 'auto-repost',
  Activate: 'activate',
  Premium: 'premium',
  PremiumOriginal: 'premium_original',
  PremiumDiscount: 'premium_discount',
  Zippon: 'zippon',
  ZipponOriginal: 'zippon_original',
  ZipponDiscount: 'zippon_discount',
  ZipponPro: 'zippon-pro',
  ZipponProOriginal: 'zippon-pro_original',
  ZipponProDiscount: 'zippon-pro_discount',
} as const;
export type ProductType = ValueOf<typeof ProductTypes>;

/** The products that the shell offers on a listing. */
export const ProductKeys = {
  Lumeno: 'lumeno',
  Boost: 'boost',
  Repost: 'repost',
  AutoRepost: 'auto-repost',
  Activate: 'activate',
  Zippon: 'zippon',
  ZipponPro: 'zippon-pro',
} as const;
export type ProductKey = ValueOf<typeof ProductKeys>;

/** The products as the listing filters name them. */
export const AdProductTypeCodes = {
  BoostV2: 'boost_v2',
  Lumeno: 'lumeno',
  RankedLumeno: 'ranked_lumeno',
  Zippon: 'zippon',
  PromotedListing: 'promoted_listing',
  Boost: 'boost',
  SuperBoost: 'super_boost',
} as const;
