export { ComingScreen } from './ComingScreen';
export { ComingSection } from './ComingSection';
