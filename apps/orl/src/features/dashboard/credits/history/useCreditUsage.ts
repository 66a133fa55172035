/*
 * Loads spent credits page by page and groups them by day for a section list. fetchCreditUsage
 * starts afresh with page '1' and an empty list, while fetchMoreCreditUsage appends the page that
 * the last token names. Both go through ask, which writes to state only while its request is still
 * current according to the shared Newest instance. Rows collect in rawData, and formattedData is
 * derived from it.
 */
import { Newest } from '@core/lifecycle';
import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import type { GraphqlFailure } from '@orl/domain/graphql/GraphqlFailure';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useUser } from '@orl/domain/session/useUser';
import { VerifyAccountExpired } from '@orl/domain/session/VerifyAccountExpired';
import { useCallback, useMemo, useState } from 'react';
import type { CreditUsage, UsageFilters } from './CreditUsage';

/**
 * Null data counts as an empty page, and a missing token ends the paging.
 */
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
  // Computed once, by the lazy initializer. A new object on each render would change filters, then
  // ask, then fetchCreditUsage, and the effect of ContentView would fetch without end.
  const [unfiltered] = useState(lastMonth);
  const [rawData, setRawData] = useState<CreditUsage[]>([]);
  const [nextPageToken, setNextPageToken] = useState<string | null>();
  // Starts as true so that the first render shows progress, not an empty list, before the effect
  // has begun the fetch.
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
        // An overtaken reply is dropped before it touches state; otherwise rows for old filters
        // could replace those for the new ones.
        if (!isCurrent()) return;
        setRawData([...held, ...(creditUsage.data ?? [])]);
        setNextPageToken(creditUsage.pagination?.nextPageToken);
        setError(undefined);
      } catch (failure) {
        // The rows and the token stay as they were, so a failed page does not alter what was
        // collected.
        if (isCurrent()) setError(failure as GraphqlFailure);
      }
    },
    [client, filters, hasListing],
  );

  const fetchCreditUsage = useCallback(async () => {
    const isNewest = requests.begin();
    setLoading(true);
    // A further page that is still under way is no longer current after begin and will skip its
    // own reset, so the flag is cleared here.
    setLoadingMore(false);
    await ask('1', isNewest, []);
    if (isNewest()) setLoading(false);
  }, [ask, requests]);

  async function fetchMoreCreditUsage() {
    // A list can report its end repeatedly; without this check the same token could be fetched
    // twice and its rows appended twice.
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

const listing = 'listingPreviewLink listingTitle { en_GB }';

/** The services of some agents do not know the pages of the listings. */
const CREDIT_USAGE_QUERY = (hasListing: boolean) => `
  query creditUsage(
    $listingId: ID
    $dateFrom: String
    $dateTo: String
    $activityGroupCodes: [Int]
    $creditTypeCode: Int
    $page: String
  ) {
    creditUsage(
      listingId: $listingId
      dateFrom: $dateFrom
      dateTo: $dateTo
      activityGroupCodes: $activityGroupCodes
      creditTypeCode: $creditTypeCode
      page: $page
    ) {
      data {
        listingId
        ${hasListing ? listing : ''}
        activity { title description }
        channel { code description }
        cost
        creditType { code description }
        date
        product { code description }
        productDuration
      }
      pagination { total nextPageToken limit page }
    }
  }
`;

/** One section for each day, in the order of the entries. */
function constructSectionList(entries: CreditUsage[]) {
  // A Map keeps insertion order, so days appear as their first entries do, and a later page
  // extends a day already begun. Entries of 3 May, 3 May and 2 May give two sections, with two
  // entries and one.
  const days = new Map<string, CreditUsage[]>();
  for (const entry of entries) {
    const title = DateFormatter.formatDate(entry.date);
    days.set(title, [...(days.get(title) ?? []), entry]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}
