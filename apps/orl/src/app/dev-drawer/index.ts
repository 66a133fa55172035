export { CustomFetchLogger } from './CustomFetchLogger';
export { DevDrawer } from './DevDrawer';
