import { Newest } from '@core/lifecycle';
import { type GraphqlFailure, useGraphqlClient } from '@orl/shell/graphql';
import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import { VerifyAccountExpired } from '@orl/shell/helpers/VerifyAccountExpired';
import { useUser } from '@orl/shell/providers';
import { useCallback, useMemo, useState } from 'react';
import { CREDIT_USAGE_QUERY } from './CREDIT_USAGE_QUERY';
import type { CreditUsage, UsageFilters } from './CreditUsage';
import { constructSectionList } from './constructSectionList';

interface Reply {
  creditUsage: {
    data?: CreditUsage[] | null;
    pagination?: { nextPageToken?: string | null } | null;
  };
}

const lastMonth = (): UsageFilters => ({
  listingId: null,
  dateFrom: new Date(DateFormatter.oneMonthAgo()).toISOString(),
  dateTo: new Date().toISOString(),
  activityGroupCodes: [0],
  creditTypeCode: 0,
});

/** What the agent spent credits on, page after page; without filters in the last month. */
export function useCreditUsage(filtersState?: UsageFilters) {
  const client = useGraphqlClient();
  const hasListing = !!useUser().user?.featureToggle?.isListingManagementV3AppEnabled;
  const [requests] = useState(() => new Newest());
  const [unfiltered] = useState(lastMonth);
  const [rawData, setRawData] = useState<CreditUsage[]>([]);
  const [nextPageToken, setNextPageToken] = useState<string | null>();
  const [loading, setLoading] = useState(true);
  const [isLoadingMore, setLoadingMore] = useState(false);
  const [error, setError] = useState<GraphqlFailure>();
  const filters = filtersState ?? unfiltered;

  const ask = useCallback(
    async (page: string, isCurrent: () => boolean, held: CreditUsage[]) => {
      const { listingId, dateFrom, dateTo, activityGroupCodes, creditTypeCode } = filters;
      try {
        const { creditUsage } = await client.query<Reply>({
          query: CREDIT_USAGE_QUERY(hasListing),
          variables: { listingId, dateFrom, dateTo, activityGroupCodes, creditTypeCode, page },
          fetchPolicy: 'network-only',
        });
        if (!isCurrent()) return;
        setRawData([...held, ...(creditUsage.data ?? [])]);
        setNextPageToken(creditUsage.pagination?.nextPageToken);
        setError(undefined);
      } catch (failure) {
        if (isCurrent()) setError(failure as GraphqlFailure);
      }
    },
    [client, filters, hasListing],
  );

  const fetchCreditUsage = useCallback(async () => {
    const isNewest = requests.begin();
    setLoading(true);
    setLoadingMore(false);
    await ask('1', isNewest, []);
    if (isNewest()) setLoading(false);
  }, [ask, requests]);

  async function fetchMoreCreditUsage() {
    if (!nextPageToken || loading || isLoadingMore) return;
    const isSameList = requests.follow();
    setLoadingMore(true);
    await ask(nextPageToken, isSameList, rawData);
    if (isSameList()) setLoadingMore(false);
  }

  const formattedData = useMemo(() => constructSectionList(rawData), [rawData]);
  return {
    creditUsage: { rawData, formattedData },
    loading,
    error,
    accountExpired: VerifyAccountExpired(error),
    nextPageToken,
    fetchCreditUsage,
    fetchMoreCreditUsage,
  };
}
