export const VERIFIED_AGENT = 'verified_agent';
export const VERIFIED_AGENT_CARD_CLICK = 'card_click';
