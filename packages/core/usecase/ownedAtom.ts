import { type Atom, atom } from 'jotai';

/** Keeps a value for its owner. As soon as there is another owner, the initial value is back. */
export function ownedAtom<T>(ownerAtom: Atom<object>, initialValue: T) {
  const keptAtom = atom<{ owner: object; value: T }>();
  return atom(
    (get) => {
      const kept = get(keptAtom);
      return kept && kept.owner === get(ownerAtom) ? kept.value : initialValue;
    },
    (get, set, value: T) => set(keptAtom, { owner: get(ownerAtom), value }),
  );
}
