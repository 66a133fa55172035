import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What the lead list can be narrowed by. */
export const FilterCategory = {
  Status: 'status',
  Role: 'role',
  LeadQuality: 'lead-quality',
  LeadType: 'lead-type',
  LeadIntent: 'leadIntent',
  InterestedVia: 'interested-via',
  Platform: 'platform',
  Labels: 'labels',
} as const;
export type FilterCategory = ValueOf<typeof FilterCategory>;

/** The chosen values of each category; none means no restriction. */
export type LeadFilters = Record<FilterCategory, string[]>;

// One value may stand for several codes of the service, with commas between them.

export const LeadStatusFilter = { Read: 'NEW,READ', Unread: 'NEW' } as const;
export const LeadRoleFilter = { Agent: 'AGENT', Other: 'CONSUMER' } as const;
export const LeadQualityFilter = { Hot: 'HOT', Warm: 'WARM', Others: 'COLD,NEW,OLD' } as const;
export const LeadTypeFilter = {
  Active: 'ACTIVE_LISTING',
  Inactive: 'INACTIVE_LISTING',
  Profile: 'AGENT_PROFILE',
} as const;
export const LeadIntentFilter = { Seller: 'SELL', Other: 'BUY,RENT,OTHER,LET,LEASE' } as const;
export const PlatformFilter = { CobrokeTrendwell: 'COBROKE_TRENDWELL' } as const;

/** What leads to the list has it show. */
export const unreadLeads = [{ status: [LeadStatusFilter.Unread] }];

export const INITIAL_FILTER_DATA: LeadFilters = {
  'lead-quality': [],
  'interested-via': [],
  'lead-type': [],
  role: [],
  leadIntent: [],
  status: [],
  platform: [],
  labels: [],
};

/** What a link may set; a category without a list takes any value. */
export const DlFilterMatcher: Partial<Record<FilterCategory, readonly string[]>> = {
  'lead-quality': Object.values(LeadQualityFilter),
  'interested-via': ['WHATSAPP', 'EMAIL', 'CALL', 'PHONE_REVEAL'],
  'lead-type': [LeadTypeFilter.Active, LeadTypeFilter.Inactive],
};
