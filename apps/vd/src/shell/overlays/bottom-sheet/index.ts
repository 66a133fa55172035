export { BottomSheet } from './BottomSheet';
export { BottomSheetDestination } from './BottomSheetDestination';
export { Gateway } from './Gateway';
export { GatewayDestination } from './GatewayDestination';
export { ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR } from './ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR';
