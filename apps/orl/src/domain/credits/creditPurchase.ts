import type { GraphqlClient } from '@orl/domain/graphql/GraphqlClient';
import type { StorePurchase } from '@platform/purchases';
import { Platform } from 'react-native';

/**
 * The operator has not named this operation yet: `settings/README.md` lists it. It has to credit a
 * transaction of the app store once, however often it is told of it.
 */
const CREDIT_PURCHASE = `
  mutation creditStorePurchase($input: StorePurchaseInput!) {
    creditStorePurchase(input: $input) { isCredited }
  }
`;

interface Reply {
  creditStorePurchase?: { isCredited?: boolean | null } | null;
}

/** Has the service put on the account what the agent has paid for; tells whether it is there. */
export async function creditPurchase(
  client: GraphqlClient,
  { id: transactionId, productId, purchaseToken }: StorePurchase,
) {
  const { creditStorePurchase } = await client.mutate<Reply>({
    mutation: CREDIT_PURCHASE,
    variables: { input: { platform: Platform.OS, transactionId, productId, purchaseToken } },
  });
  return !!creditStorePurchase?.isCredited;
}
