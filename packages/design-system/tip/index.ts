export { POINTER_HEIGHT, POINTER_OFFSET, PointerIndicator } from './PointerIndicator';
export { Tip, type TipProps } from './Tip';
