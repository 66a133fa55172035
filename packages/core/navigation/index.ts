export { lazyScreen } from './lazyScreen';
export { oncePerPress } from './oncePerPress';
export { useBrowserHistory } from './useBrowserHistory';
export { useLeave } from './useLeave';
export { useScreenEnd } from './useScreenEnd';
export { useVisit } from './useVisit';
