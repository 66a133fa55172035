export { FeedbackErrorAlert } from './FeedbackErrorAlert';
export { FeedbackSuccessView } from './FeedbackSuccessView';
