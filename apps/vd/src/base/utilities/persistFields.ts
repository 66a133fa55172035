import { deviceStorage } from '@platform/storage';
import { reaction, runInAction } from 'mobx';

/** An item that cannot be read counts as missing. */
const read = async (key: string): Promise<object> => {
  try {
    return Object(JSON.parse((await deviceStorage.getItem(key)) ?? '{}'));
  } catch {
    return {};
  }
};

/**
 * Keeps fields of a store across launches, all in one item. Resolves once the store has back what
 * was kept; every change is written at once.
 */
export async function persistFields<Store extends object>(
  store: Store,
  key: string,
  fields: (keyof Store & string)[],
) {
  reaction(
    () => JSON.stringify(Object.fromEntries(fields.map((field) => [field, store[field]]))),
    (item) => deviceStorage.setItem(key, item),
  );
  const kept = Object.entries(await read(key)).filter(([field]) =>
    fields.some((persisted) => persisted === field),
  );
  runInAction(() => Object.assign(store, Object.fromEntries(kept)));
}
