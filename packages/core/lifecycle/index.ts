export { AgentScope } from './AgentScope';
export { Newest } from './Newest';
export { sendUntilAnswered } from './sendUntilAnswered';
export { isAnswerLost, type Settlement, settle } from './settle';
export { Turns } from './Turns';
export {
  hasArrived,
  isRepostedBy,
  mayArrive,
  type UnclearPosting,
  unclearPostings,
} from './unclearPostings';
export { untilAnswered } from './untilAnswered';
export { useAppStateUtils } from './useAppStateUtils';
export { useIsLate } from './useIsLate';
