export { AppContext, useAppContext } from './AppContext';
export { type AppContextRecord, createAppContext } from './createAppContext';
export type { StoredImage } from './MediaApi';
