import { Newest } from '@core/lifecycle';
import { contractQuery } from '@orl/domain/contract/contractQuery';
import type { ContractData } from '@orl/domain/contract/Inventory';
import { useInventoryVariables } from '@orl/domain/contract/useInventoryVariables';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useCallback, useState } from 'react';

/**
 * The agent's package and credits, nothing until the service has answered. Those that are known stay
 * when newer ones cannot be had.
 */
export function useContract() {
  const client = useGraphqlClient();
  const variables = useInventoryVariables();
  const [requests] = useState(() => new Newest());
  const [contract, setContract] = useState<ContractData>();

  const loadContract = useCallback(() => {
    const isNewest = requests.begin();
    client
      .query<ContractData>({ query: contractQuery, variables, fetchPolicy: 'network-only' })
      .then(
        (data) => isNewest() && setContract(data),
        () => isNewest() && setContract((held) => held ?? {}),
      );
  }, [client, requests, variables]);

  return { contract, loadContract };
}
