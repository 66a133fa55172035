import { type Atom, atom } from 'jotai';

type Values<Atoms> = {
  [Name in keyof Atoms]: Atoms[Name] extends Atom<infer Value> ? Value : never;
};

/** What several atoms hold, as one record that is a new one only when one of them changes. */
export const recordOf = <Atoms extends Record<string, Atom<unknown>>>(atoms: Atoms) =>
  atom(
    (get) =>
      Object.fromEntries(
        Object.entries(atoms).map(([name, member]) => [name, get(member)]),
      ) as Values<Atoms>,
  );
