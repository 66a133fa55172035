import { Newest } from '@core/lifecycle';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import type { LeadSearchResult } from '@orl/domain/lead/Lead';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { apolloClientLogger } from './apolloClientLogger';
import { LEAD_SEARCH } from './leadDocuments';

const pause = 300;

/** Searches listings and enquirers once the agent has stopped typing. */
export function useQueryWithDebounce() {
  const client = useGraphqlClient();
  const [requests] = useState(() => new Newest());
  const [data, setData] = useState<LeadSearchResult | null>(null);
  const [error, setError] = useState<unknown>(null);
  const [loading, setLoading] = useState(false);
  const [loaded, setLoaded] = useState(false);

  const debouncedQuery = useMemo(
    () =>
      debounce(async (variables: { freeText: string }) => {
        const isNewest = requests.begin();
        setLoading(true);
        setLoaded(false);
        try {
          const { leadSearchV2 } = await client.query<{ leadSearchV2: LeadSearchResult }>({
            query: LEAD_SEARCH,
            variables,
          });
          if (!isNewest()) return;
          setData(leadSearchV2);
          setError(null);
        } catch (failure) {
          apolloClientLogger({ key: 'LeadSearch debounceQuery', error: failure });
          if (isNewest()) setError(failure);
        } finally {
          if (isNewest()) {
            setLoading(false);
            setLoaded(true);
          }
        }
      }, pause),
    [client, requests],
  );
  useEffect(() => debouncedQuery.cancel, [debouncedQuery]);

  const clearSearchData = useCallback(() => {
    debouncedQuery.cancel();
    requests.forget();
    setError(null);
    setLoaded(false);
    setLoading(false);
    setData(null);
  }, [debouncedQuery, requests]);

  return { data, error, loading, loaded, debouncedQuery, clearSearchData };
}

/** Of a burst of calls only the last one runs, once there was none for the given milliseconds. */
function debounce<Given extends unknown[]>(run: (...given: Given) => void, wait: number) {
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(waiting);
  const call = (...given: Given) => {
    cancel();
    waiting = setTimeout(() => run(...given), wait);
  };
  return Object.assign(call, { cancel });
}
