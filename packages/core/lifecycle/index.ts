export { AgentScope } from './AgentScope';
export { Newest } from './Newest';
export { Turns } from './Turns';
export { useAppStateUtils } from './useAppStateUtils';
