import { createContext, useContext } from 'react';

export const titleContext = createContext<string | undefined>(undefined);

/** For the text that heads a window: screen readers call the window by it. */
export const useDialogTitle = () => ({ id: useContext(titleContext), role: 'heading' }) as const;
