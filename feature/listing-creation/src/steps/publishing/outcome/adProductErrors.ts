/** How the ad-product service answers. */
export const AdProductResponseStatus = {
  Success: 200,
  SuccessAlias: 0,
  CreditMismatch: 4005,
  ListingRecentlyReposted: 10_006,
  ListingLimitReached: 10_005,
  NotAllowed: 10_008,
  NoMobile: 10_010,
  ActionDenied: 11,
  PartialSuccess: 10,
  ListingLimitReachedWhenRepost: 8,
  ActiveListingLimitReached: 7,
  CreditNeeded: 10_002,
  MissingRequiredFields: 10_012,
  RepostFailed: 1,
  InvalidProperty: 10_015,
} as const;

const messages: Partial<Record<number, string>> = {
  [AdProductResponseStatus.CreditMismatch]: 'errors_ad_products_credit_mismatch',
  [AdProductResponseStatus.ListingRecentlyReposted]: 'errors_ad_products_listing_recently_reposted',
  [AdProductResponseStatus.ListingLimitReached]: 'errors_ad_products_listing_limit_reached',
  [AdProductResponseStatus.NotAllowed]: 'errors_ad_products_not_allowed',
  [AdProductResponseStatus.NoMobile]: 'errors_ad_products_no_mobile',
  [AdProductResponseStatus.ActionDenied]: 'errors_ad_products_action_denied',
  [AdProductResponseStatus.PartialSuccess]: 'errors_ad_products_partial_success',
  [AdProductResponseStatus.ListingLimitReachedWhenRepost]:
    'errors_ad_products_listing_limit_reached_when_repost',
  [AdProductResponseStatus.ActiveListingLimitReached]:
    'errors_ad_products_active_listing_limit_reached',
  [AdProductResponseStatus.CreditNeeded]: 'errors_ad_products_credit_needed',
  [AdProductResponseStatus.MissingRequiredFields]: 'errors_ad_products_missing_required_fields',
  [AdProductResponseStatus.RepostFailed]: 'errors_ad_products_repost_failed',
  [AdProductResponseStatus.InvalidProperty]: 'errors_ad_products_invalid_property',
};

/** The key of the text that explains a status other than success. */
export const getAdProductErrorMessageId = (status?: number) =>
  (status !== undefined && messages[status]) || 'errors_ad_products_could_not_apply_action';
