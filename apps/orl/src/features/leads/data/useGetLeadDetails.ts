import { Newest } from '@core/lifecycle';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import type { LeadDetailsRecord } from '@orl/domain/lead/Lead';
import { useUser } from '@orl/domain/session/useUser';
import { useCallback, useState } from 'react';
import { apolloClientLogger } from './apolloClientLogger';
import { leadDetail } from './leadDocuments';

/** What somebody looks for comes as one record or as several. */
function readDetails(lead: LeadDetailsRecord): LeadDetailsRecord {
  const { insights } = lead;
  const preferences = [insights?.preferences ?? []].flat();
  return insights ? { ...lead, insights: { ...insights, preferences } } : lead;
}

/** The lead that is open. */
export function useGetLeadDetails() {
  const client = useGraphqlClient();
  const hasPreview = !!useUser().user?.featureToggle?.isListingManagementV3AppEnabled;
  const [requests] = useState(() => new Newest());
  const [leadDetails, showLead] = useState<LeadDetailsRecord>();
  const [isLeadDetailsLoading, setLeadDetailsLoading] = useState(false);
  const [leadDetailsError, setLeadDetailsError] = useState(false);

  /** An answer that is still on its way would put another lead in its place. */
  const setLeadDetails = useCallback(
    (lead?: LeadDetailsRecord) => {
      requests.forget();
      showLead(lead);
    },
    [requests],
  );

  const fetchLeadDetails = useCallback(
    async (variables: { id: string }, isRefresh = false, onDone?: (isRunning: false) => void) => {
      const isNewest = requests.begin();
      if (!isRefresh) setLeadDetailsLoading(true);
      setLeadDetailsError(false);
      try {
        const { leadV2 } = await client.query<{ leadV2: LeadDetailsRecord | null }>({
          query: leadDetail(hasPreview),
          variables,
          fetchPolicy: 'no-cache',
        });
        if (!leadV2) throw new Error('There is no such lead.');
        if (isNewest()) showLead(readDetails(leadV2));
      } catch (error) {
        apolloClientLogger({ key: 'fetchLeadDetail', error });
        if (isNewest()) {
          setLeadDetailsError(true);
          showLead(undefined);
        }
      } finally {
        if (isNewest()) setLeadDetailsLoading(false);
        onDone?.(false);
      }
    },
    [client, hasPreview, requests],
  );

  return {
    leadDetails,
    isLeadDetailsLoading,
    leadDetailsError,
    fetchLeadDetails,
    setLeadDetails,
    setLeadDetailsLoading,
  };
}
