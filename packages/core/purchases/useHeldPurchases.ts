import { useAppStateUtils } from '@core/lifecycle';
import { useEffect } from 'react';
import type { StorePurchases } from './StorePurchases';

/** Credits by itself what an agent paid for while the network, the service or the app went away. */
export function useHeldPurchases(
  purchases: Pick<StorePurchases, 'resume'>,
  agentId: number | string | undefined,
) {
  const resume = () => {
    if (agentId) purchases.resume();
  };
  useEffect(resume, [purchases, agentId]);
  useAppStateUtils(resume);
}
