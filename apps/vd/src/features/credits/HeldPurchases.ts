import { useHeldPurchases } from '@core/purchases';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';

/** Credits by itself what an agent paid for while the network or the app went away. */
export const HeldPurchases = observer(() => {
  const { auth, inAppPurchase } = useStore();
  useHeldPurchases(inAppPurchase, auth.agentId);
  return null;
});
