import { NOOP } from '@vd/base/constants/defaults';
import { createContext } from 'react';

export interface ForceUpdate {
  /** Covers the app for good: it is too old to go on. */
  show(): void;
}

export const forceUpdateContext = createContext<ForceUpdate>({ show: NOOP });
