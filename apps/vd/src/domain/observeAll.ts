import { type AnnotationsMap, makeObservable } from 'mobx';

/** What `makeAutoObservable` does, for a class that builds on another. */
export function observeAll<Store extends object, Private extends PropertyKey = never>(
  store: Store,
  exceptions: AnnotationsMap<Store, Private>,
) {
  const members = new Set<string>();
  for (let part = store; part !== Object.prototype; part = Object.getPrototypeOf(part)) {
    for (const name of Object.getOwnPropertyNames(part)) members.add(name);
  }
  members.delete('constructor');
  const annotations = Object.fromEntries([...members].map((name) => [name, true]));
  makeObservable(store, { ...annotations, ...exceptions }, { autoBind: true });
}
