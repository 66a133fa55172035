import { Newest } from '@core/lifecycle';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useCallback, useState } from 'react';
import { apolloClientLogger } from './apolloClientLogger';
import { LEAD_COUNT } from './leadDocuments';

interface LeadCount {
  unread: number;
}

export function useGetLeadCount() {
  const client = useGraphqlClient();
  const [requests] = useState(() => new Newest());
  const [leadCount, setLeadCount] = useState<LeadCount>({ unread: 0 });

  const fetchLeadCount = useCallback(async () => {
    const isNewest = requests.begin();
    try {
      const { leadCountV2 } = await client.query<{ leadCountV2: LeadCount | null }>({
        query: LEAD_COUNT,
        fetchPolicy: 'no-cache',
      });
      if (leadCountV2 && isNewest()) setLeadCount(leadCountV2);
    } catch (error) {
      apolloClientLogger({ key: 'fetchLeadCount', error });
    }
  }, [client, requests]);

  return { leadCount, fetchLeadCount };
}
