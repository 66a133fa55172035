export { updates } from './updates';
