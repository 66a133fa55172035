/** The names of the cards for how promising a lead is. */
export const LeadQuality = {
  Hot: 'HOT',
  Warm: 'WARM',
  Normal: 'COLD',
  Old: 'OLD',
  Newbie: 'NEW',
} as const;
