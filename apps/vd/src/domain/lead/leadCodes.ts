import type { ValueOf } from '@vd/base/constants/ValueOf';

// The codes that the lead-management service sends and takes.

/** Why the enquirer got in touch. */
export const LeadIntent = {
  Buy: 'BUY',
  Rent: 'RENT',
  Sell: 'SELL',
  Other: 'OTHER',
  Let: 'LET',
  Lease: 'LEASE',
} as const;
export type LeadIntent = ValueOf<typeof LeadIntent>;

export const LeadQuality = {
  Hot: 'HOT',
  Warm: 'WARM',
  Cold: 'COLD',
  New: 'NEW',
  Old: 'OLD',
  NotAvailable: 'NA',
} as const;
export type LeadQuality = ValueOf<typeof LeadQuality>;

/** How the enquirer showed interest. */
export const LeadSourceAction = {
  Whatsapp: 'WHATSAPP',
  Whatsapp2: 'WHATSAPP2',
  Call: 'CALL',
  PhoneReveal: 'PHONE_REVEAL',
  Email: 'EMAIL',
  Sms: 'SMS',
  Line: 'LINE',
} as const;
export type LeadSourceAction = ValueOf<typeof LeadSourceAction>;

export const LeadFilterStatus = { Read: 'READ' } as const;

export const LeadSourcePlatform = {
  Vdios: 'VD_IOS',
  VdWeb: 'VD_WEB',
  VdAndroid: 'VD_ANDROID',
  Orlios: 'ORL_IOS',
  OrlAndroid: 'ORL_ANDROID',
  OrlWeb: 'ORL_WEB',
} as const;

export const LeadSourcePage = {
  VdSearchResultPage: 'VD_SEARCH_RESULT_PAGE',
  VdListingDetailsPage: 'VD_LISTING_DETAILS_PAGE',
  VdAgentProfile: 'VD_AGENT_PROFILE',
  VdProjectListingDetailsPage: 'VD_PROJECT_LISTING_DETAILS_PAGE',
  VdDeveloperProfile: 'VD_DEVELOPER_PROFILE',
} as const;

/** What the enquiry is about. */
export const LeadType = {
  AgentProfile: 'AGENT_PROFILE',
  AgentListing: 'AGENT_LISTING',
  DeveloperProfile: 'DEVELOPER_PROFILE',
  DeveloperListing: 'DEVELOPER_LISTING',
} as const;
export type LeadType = ValueOf<typeof LeadType>;

export const LeadInsightsRole = { Agent: 'AGENT', Consumer: 'CONSUMER', Other: 'OTHER' } as const;
export type LeadInsightsRole = ValueOf<typeof LeadInsightsRole>;

export const Locale = { En: 'en', Ms: 'ms', Th: 'th' } as const;
export const Region = { Sg: 'sg', My: 'my', Th: 'th' } as const;

/** What the lead search looks through. */
export const MatchType = { Enquirer: 'enquirer', Listing: 'listing' } as const;
export type MatchType = ValueOf<typeof MatchType>;
