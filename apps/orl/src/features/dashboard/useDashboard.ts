import { Newest } from '@core/lifecycle';
import { SpecialistSummaryFragments } from '@orl/domain/graphql/documents/SpecialistSummaryFragments';
import type { GraphqlError } from '@orl/domain/graphql/GraphqlFailure';
import { GraphqlFailure } from '@orl/domain/graphql/GraphqlFailure';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { isAccountExpired } from '@orl/domain/session/VerifyAccountExpired';
import { useCallback, useState } from 'react';
import type { DashboardData } from './DashboardData';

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

  /** What is shown stays when newer data cannot be had, unless the agent has asked for it. */
  const load = useCallback(
    async (isAskedFor = false) => {
      const isNewest = requests.begin();
      const answer = client.query<DashboardData>({
        query: dashboardQuery,
        variables,
        fetchPolicy: 'no-cache',
      });
      const next = await answer.then((data) => ({ ...settled, data }), failed);
      if (!isNewest()) return;
      setState((shown) =>
        next.error && shown.data && !isAskedFor ? { ...shown, refreshing: false } : next,
      );
    },
    [client, requests],
  );

  const refresh = useCallback(() => {
    setState((shown) => ({ ...shown, refreshing: true }));
    load(true);
  }, [load]);

  return { ...state, load, refresh };
}

const phone = '{ number phoneCodeReference { label } }';

/** What the dashboard shows besides the agent's package. */
const dashboardQuery = `
  ${SpecialistSummaryFragments.GET_SUMMARY_SPECIALIST}
  ${SpecialistSummaryFragments.GET_SUMMARY_DETAIL_SPECIALIST}
  query dashboardQuery($listerID: ID, $page: Int, $limit: Int, $names: [String!]) {
    viewer {
      id
      email
      accountManager {
        avatar
        displayName
        email
        contact { agentEmail primaryPhone ${phone} didPhone ${phone} }
      }
      permissions { dashboard { canViewDashboard } }
    }
    summarySpecialist { ...Summary }
    summaryDetailSpecialist { data { ...SpecialistDetail } }
    performanceByListings(listerId: $listerID) {
      globalOverview {
        totalListings
        totalImpressions
        totalPageViews
        totalEnquiries
        dateFrom
        dateTo
      }
    }
    announcementList(page: $page, limit: $limit) {
      data { id title postedDate typeCode description { en_GB } }
      pagination { total nextPageToken }
    }
    referenceTypes(names: $names) { name values { code description } }
  }
`;
