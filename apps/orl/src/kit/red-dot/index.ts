export { RedDot } from './RedDot';
