import { storeContext } from '@vd/shell/providers/contexts/storeContext';
import { memo, type PropsWithChildren } from 'react';
import { type AppStore, appStore } from './AppStore';

interface Props extends PropsWithChildren {
  value?: AppStore | null;
}

export const StoreProvider = memo(({ value, children }: Props) => (
  <storeContext.Provider value={value ?? appStore}>{children}</storeContext.Provider>
));
StoreProvider.displayName = 'StoreProvider';
