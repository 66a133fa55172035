export { lazyScreen } from './lazyScreen';
export { useBrowserHistory } from './useBrowserHistory';
