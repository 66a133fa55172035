export { isFirebaseOn } from './isFirebaseOn';
