export { AgentScope } from './AgentScope';
export { Newest } from './Newest';
