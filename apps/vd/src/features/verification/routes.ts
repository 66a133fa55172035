export const AGENT_VERIFICATION = 'AgentVerification';
