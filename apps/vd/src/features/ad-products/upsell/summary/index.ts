export { BottomButton } from './BottomButton';
export { UpsellFeedbackCmp } from './UpsellFeedbackCmp';
