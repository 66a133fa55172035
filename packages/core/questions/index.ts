export type { Question } from './QuestionDialog';
export { useLeaveGuard } from './useLeaveGuard';
export { useQuestion } from './useQuestion';
