export { VDNavigation } from './VDNavigation';
