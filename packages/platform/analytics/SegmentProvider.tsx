import { createContext, type ReactNode, useContext } from 'react';
import type { SegmentClient } from './createSegmentClient';

const SegmentContext = createContext<SegmentClient | null>(null);

interface Props {
  client: SegmentClient;
  children: ReactNode;
}

export const SegmentProvider = ({ client, children }: Props) => (
  <SegmentContext.Provider value={client}>{children}</SegmentContext.Provider>
);

/** The client of the provider above; null without one. */
export const useSegmentClient = () => useContext(SegmentContext);
