import { Newest } from '@core/lifecycle';
import { type GraphqlError, GraphqlFailure, useGraphqlClient } from '@orl/shell/graphql';
import { useCallback, useState } from 'react';
import type { DashboardData } from './DashboardData';
import { dashboardQuery } from './dashboardQuery';
import { isAccountExpired } from './isAccountExpired';

interface DashboardState {
  /** Nothing has been answered yet. */
  loading: boolean;
  refreshing: boolean;
  data: DashboardData | null;
  /** Empty for a failure of the network, null without one. */
  error: GraphqlError[] | null;
  accountExpired: boolean;
}

const settled: DashboardState = {
  loading: false,
  refreshing: false,
  data: null,
  error: null,
  accountExpired: false,
};

const variables = { limit: 5, names: ['announcementType'] };

function failed(failure: unknown): DashboardState {
  const errors = failure instanceof GraphqlFailure ? failure.graphQLErrors : [];
  return isAccountExpired(errors)
    ? { ...settled, accountExpired: true }
    : { ...settled, error: errors };
}

export function useDashboard() {
  const client = useGraphqlClient();
  const [requests] = useState(() => new Newest());
  const [state, setState] = useState<DashboardState>({ ...settled, loading: true });

  const load = useCallback(async () => {
    const isNewest = requests.begin();
    const answer = client.query<DashboardData>({
      query: dashboardQuery,
      variables,
      fetchPolicy: 'no-cache',
    });
    const next = await answer.then((data) => ({ ...settled, data }), failed);
    if (isNewest()) setState(next);
  }, [client, requests]);

  const refresh = useCallback(() => {
    setState((shown) => ({ ...shown, refreshing: true }));
    load();
  }, [load]);

  return { ...state, load, refresh };
}
