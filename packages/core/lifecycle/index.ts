export { AgentScope } from './AgentScope';
export { Newest } from './Newest';
export { isAnswerLost, type Settlement, settle } from './settle';
export { Turns } from './Turns';
export { untilAnswered } from './untilAnswered';
export { useAppStateUtils } from './useAppStateUtils';
export { useIsLate } from './useIsLate';
