export { surfaceBackgroundColor } from './surfaceBackgroundColor';
