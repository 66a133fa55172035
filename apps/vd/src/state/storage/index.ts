export { AgentSessionDetails } from './AgentSessionDetails';
export { isAIGenVideoFeatureExplored, setAIGenVideoFeatureExplored } from './aiVideoFeature';
export { Storage } from './Storage';
