export const PROMOTED_LISTING_POST_LISTING_CREATION = 'PromotedListingPostListingCreation';
export const PROMOTED_LISTING_EDIT_CAMPAIGN = 'PromotedListingEditCampaign';
export const PROMOTED_LISTING_CAMPAIGN_SUMMARY = 'PromotedListingCampaignSummary';
export const PROMOTED_LISTING_ACTIVE_CAMPAIGN = 'PromotedListingActiveCampaign';
export const PROMOTED_LISTING_PAST_CAMPAIGN = 'PromotedListingPastCampaign';
export const PROMOTE_MARKETING_MESSAGE = 'PromoteMarketingMessage';
export const PROMOTED_LISTING_PAST_CAMPAIGNS = 'PromotedListingPastCampaigns';
export const PROMOTED_LISTING_FAQ = 'PromotedListingFaq';
