import { AgentScope } from '@core/lifecycle';
import type { AppStore } from '@vd/domain/AppStore';

/**
 * A store that comes with the code of its feature, so that the start need not load it. There is
 * one for each root store, and it forgets its agent at the logout: `forget` says how, where `clear`
 * leaves something.
 */
export function featureStore<Store extends { clear(): void }>(
  create: (app: AppStore) => Store,
  forget = (store: Store) => store.clear(),
) {
  const stores = new WeakMap<AppStore, Store>();
  return (app: AppStore) => {
    const known = stores.get(app);
    if (known) return known;
    const store = create(app);
    stores.set(app, store);
    AgentScope.add(() => forget(store));
    return store;
  };
}
