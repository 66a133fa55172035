/** What the filters ask for. The codes of a lead itself are others. */
export const LeadQuality = { Hot: 'HOT', Warm: 'WARM', Others: 'COLD,NEW,OLD' } as const;

export const LeadType = {
  Active: 'ACTIVE_LISTING',
  Inactive: 'INACTIVE_LISTING',
  Profile: 'AGENT_PROFILE',
} as const;

export const RoleType = { Agent: 'AGENT', Consumer: 'CONSUMER' } as const;
