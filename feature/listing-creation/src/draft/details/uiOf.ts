import { type Atom, atom } from 'jotai';
import { detailsUIAtom } from './detailsStep';

type DetailsUI = typeof detailsUIAtom extends Atom<infer Value> ? Value : never;

/** One thing that the step shows. */
export const uiOf = <Key extends keyof DetailsUI>(key: Key) =>
  atom((get) => get(detailsUIAtom)[key]);
