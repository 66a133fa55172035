/** Codes of a lead. Those of the filters have names of their own. */
export const LeadType = { AgentListing: 'AGENT_LISTING', AgentProfile: 'AGENT_PROFILE' } as const;

export const QualityType = {
  Hot: 'HOT',
  Cold: 'COLD',
  Warm: 'WARM',
  New: 'NEW',
  Old: 'OLD',
} as const;

export const IntentType = { Sale: 'SALE', Other: 'OTHER', Buy: 'BUY' } as const;

/** The portals that a lead can come from. */
export const Marketplaces = { Vd: 'vd', Orl: 'orl' } as const;
export type Marketplace = (typeof Marketplaces)[keyof typeof Marketplaces];
