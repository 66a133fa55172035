import { tell } from '@core/notices';
import { StorePurchases, useHeldPurchases } from '@core/purchases';
import { errorReporter } from '@orl/base/analytics/errorReporter';
import { t } from '@orl/base/texts/t';
import type { GraphqlClient } from '@orl/domain/graphql/GraphqlClient';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useUser } from '@orl/domain/session/useUser';
import { buyerOf } from '@platform/purchases';
import { useIsFocused } from '@react-navigation/native';
import { reaction } from 'mobx';
import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
} from 'react';
import { creditPurchase } from './creditPurchase';

const CreditPurchasesContext = createContext<StorePurchases | null>(null);

const purchasesOf = (client: GraphqlClient, agentId?: string) =>
  new StorePurchases({
    item: 'credit-pack-purchases',
    buyer: () => buyerOf(agentId),
    async credit(purchase) {
      const isCredited = await creditPurchase(client, purchase);
      if (isCredited) tell({ text: t('credits_arrived') });
      return isCredited;
    },
    logFailure: (_, failure) => errorReporter.reportHandledException(failure),
  });

/**
 * What the agent buys in the phone's app store. What was paid for while the network, the service or the app
 * went away is credited by itself.
 */
export function CreditPurchasesProvider({ children }: PropsWithChildren) {
  const client = useGraphqlClient();
  const agentId = useUser().user?.id;
  const purchases = useMemo(() => purchasesOf(client, agentId), [client, agentId]);
  useHeldPurchases(purchases, agentId);
  return <CreditPurchasesContext value={purchases}>{children}</CreditPurchasesContext>;
}

export function useCreditPurchases() {
  const purchases = useContext(CreditPurchasesContext);
  if (!purchases) {
    throw new Error('useCreditPurchases must be used within a CreditPurchasesProvider');
  }
  return purchases;
}

/** Calls back when a purchase comes to its end before the agent's eyes: there may be new credits. */
export function usePurchaseEnd(onEnd: () => void) {
  const purchases = useCreditPurchases();
  const isFocused = useIsFocused();
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isFocused) return;
    return reaction(
      () => purchases.isBusy,
      (isBusy) => !isBusy && end(),
    );
  }, [purchases, isFocused]);
}
