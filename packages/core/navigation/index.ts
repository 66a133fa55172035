export { lazyScreen } from './lazyScreen';
export { oncePerPress } from './oncePerPress';
export { useBrowserHistory } from './useBrowserHistory';
export { useScreenEnd } from './useScreenEnd';
