export { UpdateIndicator } from './UpdateIndicator';
export { updateBundle } from './updateBundle';
export { updates } from './updates';
