import { NOOP } from '@vd/shell/constants/defaults';
import { createContext, useContext } from 'react';
import type { Lead } from '../model';

/** Opens the ways to reach an enquirer. */
export const contactSheetContext = createContext<(lead: Lead) => void>(NOOP);

export const useContactSheet = () => useContext(contactSheetContext);
