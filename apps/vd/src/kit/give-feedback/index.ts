export { GiveFeedback } from './GiveFeedback';
