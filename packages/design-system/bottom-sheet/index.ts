export { BottomSheet } from './BottomSheet';
export type { BottomSheetHandle, BottomSheetProps } from './BottomSheetLayout';
export { MAX_SNAP_HEIGHT, MIN_HEADER_HEIGHT, MIN_SNAP_HEIGHT } from './constants';
