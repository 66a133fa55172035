import type { AppStore } from '@vd/state/AppStore';
import { createContext } from 'react';

export const storeContext = createContext<AppStore | undefined>(undefined);
