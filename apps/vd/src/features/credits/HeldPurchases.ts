import { useAppStateUtils } from '@core/lifecycle';
import { useStore } from '@vd/domain/useStore';
import { reaction } from 'mobx';
import { useEffect } from 'react';

/** Credits by itself what an agent paid for while the network or the app went away. */
export function HeldPurchases() {
  const { auth, inAppPurchase } = useStore();
  const isNeeded = () => !!auth.agentId && inAppPurchase.mayHoldPurchases;
  const settleIf = (isNeededNow: boolean) => {
    if (isNeededNow) inAppPurchase.settle();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the stores stay the same
  useEffect(() => reaction(isNeeded, settleIf, { fireImmediately: true }), []);
  useAppStateUtils(() => settleIf(isNeeded()));
  return null;
}
