import { Newest } from '@core/lifecycle';
import type { GraphqlFailure } from '@orl/shell/graphql';
import { useGraphqlClient } from '@orl/shell/graphql';
import { inventory } from '@orl/shell/graphql/documents/inventory';
import { useCallback, useState } from 'react';
import {
  getEmptyInventories,
  handleData,
  handleError,
  type InventoryData,
  type InventorySummary,
  isEmpty,
  type Problem,
} from '../credits/shaping/inventorySummary';
import { useInventoryVariables } from '../data/useInventoryVariables';

interface State extends Problem {
  summary?: InventorySummary;
}

/** What is known stays, unless the account has ended. */
function afterFailure(held: State, failure: GraphqlFailure): State {
  if (isEmpty(failure)) return { summary: { inventories: getEmptyInventories() } };
  const problem = handleError(failure);
  return held.summary && !problem.accountExpired ? held : problem;
}

/** The agent's package with all that it holds; empty until the service has answered. */
export function useInventory() {
  const client = useGraphqlClient();
  const variables = useInventoryVariables();
  const [requests] = useState(() => new Newest());
  const [state, setState] = useState<State>({});

  const load = useCallback(() => {
    const isNewest = requests.begin();
    client
      .query<InventoryData>({
        query: inventory,
        variables: { ...variables, skipSpecialist: false },
        fetchPolicy: 'network-only',
      })
      .then(
        (data) => isNewest() && setState({ summary: handleData(data) }),
        (failure: GraphqlFailure) => isNewest() && setState((held) => afterFailure(held, failure)),
      );
  }, [client, requests, variables]);

  const retry = () => {
    setState({});
    load();
  };
  return { ...state, load, retry };
}
