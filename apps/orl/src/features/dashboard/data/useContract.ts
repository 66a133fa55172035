import { useGraphqlClient } from '@orl/shell/graphql';
import { useCallback, useState } from 'react';
import { contractQuery } from './contractQuery';
import type { ContractData } from './Inventory';
import { useInventoryVariables } from './useInventoryVariables';

/** The agent's package and credits. Those that are known stay when newer ones cannot be had. */
export function useContract() {
  const client = useGraphqlClient();
  const variables = useInventoryVariables();
  const [contract, setContract] = useState<ContractData>({});

  const loadContract = useCallback(() => {
    client
      .query<ContractData>({ query: contractQuery, variables, fetchPolicy: 'network-only' })
      .then(setContract, () => {});
  }, [client, variables]);

  return { contract, loadContract };
}
