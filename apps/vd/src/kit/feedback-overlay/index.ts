export { FeedbackOverlay, type FeedbackOverlayProps } from './FeedbackOverlay';
