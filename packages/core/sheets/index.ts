export { BottomModalWrapper, type BottomModalWrapperProps } from './BottomModalWrapper';
export { OverScreens } from './OverScreens';
export { renderBackdrop } from './renderBackdrop';
export { SheetHost } from './SheetHost';
export { SheetProvider } from './SheetProvider';
export { SheetScrollView } from './SheetScrollView';
export { useBottomSheetBackHandler } from './useBottomSheetBackHandler';
