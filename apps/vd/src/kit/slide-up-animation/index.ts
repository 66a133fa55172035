export { useSlideUpAnimation } from './useSlideUpAnimation';
