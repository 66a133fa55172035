export { updateBundle } from './updateBundle';
export { updates } from './updates';
