import { type Atom, atom } from 'jotai';

/** What a field holds, without what else is known of it. */
export const valueIn = <Value>(fieldAtom: Atom<{ value: Value }>) =>
  atom((get) => get(fieldAtom).value);
