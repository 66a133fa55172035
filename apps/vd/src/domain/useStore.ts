import type { AppStore } from '@vd/domain/AppStore';
import { createContext, useContext } from 'react';

export const storeContext = createContext<AppStore | undefined>(undefined);

/** The stores of the shell. Only an `observer` draws itself again when a field changes. */
export function useStore() {
  const store = useContext(storeContext);
  if (!store) throw new Error('useStore must be used within a StoreProvider.');
  return store;
}
