export { BottomSheet } from './BottomSheet';
export { BottomSheetDestination } from './BottomSheetDestination';
export { ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR } from './ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR';
