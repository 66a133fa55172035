export { ZoomView } from './ZoomView';
