import { atom, type Getter } from 'jotai';
import { selectAtom } from 'jotai/utils';
import { isSame } from './isSame';

/**
 * An atom that keeps its object while a new one would hold the same. The draft changes with every
 * letter: only the fields for which it means something are drawn again, not all of all steps.
 */
export const steadyAtom = <Value>(read: (get: Getter) => Value) =>
  selectAtom(atom(read), (value) => value, isSame);
