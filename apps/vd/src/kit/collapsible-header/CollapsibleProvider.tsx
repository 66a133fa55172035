import { useValue } from '@vd/base/hooks/useValue';
import type { PropsWithChildren } from 'react';
import { collapsibleContext } from './collapsibleContext';

/** Holds the headers of the main tabs, which stay as they are while the agent is elsewhere. */
export const CollapsibleProvider = ({ children }: PropsWithChildren) => (
  <collapsibleContext.Provider value={useValue({})}>{children}</collapsibleContext.Provider>
);
