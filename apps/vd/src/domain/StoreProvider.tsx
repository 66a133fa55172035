import { type AppStore, appStore } from '@vd/domain/AppStore';
import { storeContext } from '@vd/domain/useStore';
import { memo, type PropsWithChildren } from 'react';

interface Props extends PropsWithChildren {
  value?: AppStore | null;
}

export const StoreProvider = memo(({ value, children }: Props) => (
  <storeContext.Provider value={value ?? appStore}>{children}</storeContext.Provider>
));
StoreProvider.displayName = 'StoreProvider';
