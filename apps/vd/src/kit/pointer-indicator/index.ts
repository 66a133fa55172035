export { PointerIndicator } from './PointerIndicator';
