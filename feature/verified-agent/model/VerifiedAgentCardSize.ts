export const VerifiedAgentCardSize = { Small: 'small', Large: 'large' } as const;
export type VerifiedAgentCardSize =
  (typeof VerifiedAgentCardSize)[keyof typeof VerifiedAgentCardSize];
