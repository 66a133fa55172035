export const PROMOTED_LISTING_ONBOARDING = 'PromotedListingOnboarding';
export const PRICE_REVISION_ONBOARDING = 'PriceRevisionOnboarding';
