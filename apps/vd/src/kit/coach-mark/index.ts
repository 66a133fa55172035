export { MAX_BOX_WIDTH } from './Measures';
export { Tooltip, type TooltipProps } from './Tooltip';
