export { POINTER_HEIGHT, POINTER_OFFSET, PointerIndicator } from './PointerIndicator';
