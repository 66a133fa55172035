export { VerifiedAgent, type VerifiedAgentHandle } from './VerifiedAgent';
