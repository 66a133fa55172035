export { CLOSE_ICON_TIMEOUT_MS, GlobalLoader } from './GlobalLoader';
