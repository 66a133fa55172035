import { createContext, type ReactNode, useContext } from 'react';
import type { StatsigClient } from './StatsigClient';

const StatsigContext = createContext<StatsigClient | null>(null);

interface Props {
  /** Already initialised. */
  client: StatsigClient;
  children: ReactNode;
}

export const StatsigProvider = ({ client, children }: Props) => (
  <StatsigContext.Provider value={client}>{children}</StatsigContext.Provider>
);

/** Whether a flag is on; off outside the provider. */
export const useFeatureFlag = (flag: string) => useContext(StatsigContext)?.isOn(flag) ?? false;
