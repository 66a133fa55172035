export { MeasurableProvider } from './MeasurableProvider';
export type { Measure } from './Measure';
export { OverlayModal } from './OverlayModal';
export { Popover, type PopoverProps } from './Popover';
