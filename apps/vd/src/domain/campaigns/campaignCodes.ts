import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What the service says of a listing's promotion. */
export const PromoteButtonStatus = {
  Default: 'default',
  New: 'new',
  Active: 'active',
  Terminated: 'terminated',
} as const;
export type PromoteButtonStatus = ValueOf<typeof PromoteButtonStatus>;

export const PromoteStatusCode = {
  Draft: 'draft',
  Active: 'active',
  Completed: 'completed',
  Terminated: 'terminated',
  Stopped: 'stopped',
} as const;
export type PromoteStatusCode = ValueOf<typeof PromoteStatusCode>;

export const PromoteTerminatedReason = {
  InsufficientBalance: 'insufficientBalance',
  ListingChanged: 'listingChanged',
  ListingDeactivated: 'listingDeactivated',
  ListingExpired: 'listingExpired',
} as const;
export type PromoteTerminatedReason = ValueOf<typeof PromoteTerminatedReason>;

/** What an agent decides on for a campaign. */
export const SectionType = {
  ListingPriority: 'LISTING_PRIORITY',
  DailyBudget: 'DAILY_BUDGET',
  CampaignDuration: 'CAMPAIGN_DURATION',
} as const;
export type SectionType = ValueOf<typeof SectionType>;
