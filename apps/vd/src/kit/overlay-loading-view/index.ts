export { OverlayLoadingView, type OverlayLoadingViewProps } from './OverlayLoadingView';
