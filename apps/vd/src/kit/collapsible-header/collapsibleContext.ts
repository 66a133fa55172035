import { createContext } from 'react';
import type { CollapsibleHeaders } from './CollapsibleHeaders';

/** What the first screen with such a header puts here stays for the next. */
export const collapsibleContext = createContext<{ headers?: CollapsibleHeaders } | undefined>(
  undefined,
);
