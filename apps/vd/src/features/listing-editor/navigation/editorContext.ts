import { createContext, type RefObject, useContext } from 'react';
import type { EditorParams } from './EditorParams';

interface Editor {
  /** How the editor was opened. */
  params: EditorParams;
  /** What the step on the screen does to save, where it does more than that. */
  save: RefObject<(() => void) | null>;
}

export const editorContext = createContext<Editor>({ params: {}, save: { current: null } });

export const useEditor = () => useContext(editorContext);
