export { storeContext } from '@vd/shell/providers/contexts/storeContext';
export { StoreProvider } from './StoreProvider';
