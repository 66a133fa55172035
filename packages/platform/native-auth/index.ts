export { VDAuth } from './VDAuth';
