import type { AppStore } from '@vd/domain/AppStore';
import { createContext } from 'react';

export const storeContext = createContext<AppStore | undefined>(undefined);
