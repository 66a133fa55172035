import { atom } from 'jotai';

/** What an editor has chosen and not saved; null for nothing. It is forgotten when the editor closes. */
export function editorDraftAtom<T>() {
  const draftAtom = atom<T | null>(null);
  draftAtom.onMount = (set) => () => set(null);
  return draftAtom;
}
