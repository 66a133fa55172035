export const AGENT_VERIFICATION = 'AgentVerification';
export const LISTING_VERIFICATION = 'ListingVerification';
