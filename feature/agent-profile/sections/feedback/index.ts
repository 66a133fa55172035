export { AddFeedback } from './AddFeedback';
export { Feedback } from './Feedback';
