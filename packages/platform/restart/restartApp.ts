import { reloadAppAsync } from 'expo';

/** Starts the app again from its entry, as a cold start does: nothing held in memory survives. */
export const restartApp = () => reloadAppAsync();
