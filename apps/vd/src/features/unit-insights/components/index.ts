export { HeaderClose } from './HeaderClose';
export { mergeStyles } from './mergeStyles';
export { shouldRenderContent } from './shouldRenderContent';
export { ToggleButton } from './ToggleButton';
export { UnitInsightsNoTransactionsScreen } from './UnitInsightsNoTransactionsScreen';
export { useFeedbackSubmission } from './useFeedbackSubmission';
