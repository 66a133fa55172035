import { atom } from 'jotai';
import { containerAtom } from './containerAtom';

/** Keeps a value for one agent, such as a draft. The next agent finds the initial value. */
export function agentAtom<T>(initialValue: T) {
  const keptAtom = atom<{ agent: object; value: T }>();
  return atom(
    (get) => {
      const kept = get(keptAtom);
      return kept && kept.agent === get(containerAtom) ? kept.value : initialValue;
    },
    (get, set, value: T) => set(keptAtom, { agent: get(containerAtom), value }),
  );
}
