import { Newest } from '@core/lifecycle';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import type { Lead } from '@orl/domain/lead/Lead';
import dayjs from 'dayjs';
import { useCallback, useRef, useState } from 'react';
import {
  type LeadSection,
  mergeDataWithSections,
  updateDataInSections,
} from '../model/leadSections';
import { apolloClientLogger } from './apolloClientLogger';
import { LEAD_LIST, type LeadVariables, READ_LEAD } from './leadDocuments';

interface Pagination {
  /** Null after the last page. */
  nextPageToken: string | null;
  page: number;
  limit: number;
  total: number;
}

interface Page {
  /** Null when there are none. */
  data: Lead[] | null;
  pagination: Pagination;
}

const limit = 20;

/** The agent's leads, page after page. */
export function useGetLeads() {
  const client = useGraphqlClient();
  const [requests] = useState(() => new Newest());
  const [leads, setLeads] = useState<LeadSection[]>([]);
  const [pagination, setPagination] = useState<Pagination | null>(null);
  /** What the held leads have in common; those of an earlier choice stay until the new ones are here. */
  const [heldFor, setHeldFor] = useState<LeadVariables | null>(null);
  /** Their sections are those of this day. */
  const [heldOn, setHeldOn] = useState(dayjs);
  const [error, setError] = useState<unknown>(null);
  /** Of a further page: the leads before it are there. */
  const [loadMoreError, setLoadMoreError] = useState<unknown>(null);
  const [loading, setLoading] = useState(false);
  const [refreshing, setRefreshing] = useState(false);
  const [isLoadMore, setLoadMore] = useState(false);
  const [hasNewLeads, setHasNewLeads] = useState(false);
  /** Counts what the agent reads. */
  const reads = useRef(0);
  /** The last page that has come, and what had been read when it was asked for. */
  const lastPage = useRef({ token: '1', reads: 0 });

  const askForPage = useCallback(
    async (variables: LeadVariables, page: string) => {
      const { leadListV2 } = await client.query<{ leadListV2: Page }>({
        query: LEAD_LIST,
        variables: { ...variables, page, limit },
        fetchPolicy: 'no-cache',
      });
      return { ...leadListV2, data: leadListV2.data ?? [] };
    },
    [client],
  );

  const fetchLeads = useCallback(
    async (variables: LeadVariables, isRefresh = false) => {
      const isNewest = requests.begin();
      if (!isRefresh) setLoading(true);
      setLoadMore(false); // a page of the earlier list
      setError(null);
      setLoadMoreError(null);
      setHasNewLeads(false);
      const asked = { token: '1', reads: reads.current };
      try {
        const page = await askForPage(variables, asked.token);
        if (!isNewest()) return;
        lastPage.current = asked;
        setLeads(mergeDataWithSections([], page.data));
        setPagination(page.pagination);
        setHeldFor(variables);
        setHeldOn(dayjs());
      } catch (failure) {
        apolloClientLogger({ key: 'fetchLeads', error: failure });
        if (isNewest()) setError(failure);
      } finally {
        if (isNewest()) {
          setLoading(false);
          setRefreshing(false);
        }
      }
    },
    [askForPage, requests],
  );

  const refreshLeads = useCallback(
    (variables: LeadVariables) => {
      setRefreshing(true);
      return fetchLeads(variables, true);
    },
    [fetchLeads],
  );

  const nextPageToken = pagination?.nextPageToken;
  const loadMore = useCallback(
    async (variables: LeadVariables) => {
      if (nextPageToken == null) return;
      const isSameList = requests.follow();
      // What was read has left the unread leads, and those behind it have moved up to the last page.
      const hasGap = variables.unread && reads.current > lastPage.current.reads;
      const token = hasGap ? lastPage.current.token : nextPageToken;
      const asked = { token, reads: reads.current };
      setLoadMore(true);
      try {
        const page = await askForPage(variables, asked.token);
        if (!isSameList()) return;
        lastPage.current = asked;
        setLeads((held) => mergeDataWithSections(held, page.data));
        setPagination(page.pagination);
        setLoadMoreError(null);
      } catch (failure) {
        apolloClientLogger({ key: 'leadsLoadMore', error: failure });
        if (isSameList()) setLoadMoreError(failure);
      } finally {
        if (isSameList()) {
          setLoadMore(false);
          setRefreshing(false);
        }
      }
    },
    [askForPage, nextPageToken, requests],
  );

  /** After a time without news: looks whether there are leads that the list lacks. */
  const lookForNewLeads = useCallback(
    async (variables: LeadVariables) => {
      // What came in yesterday would still be told as today's.
      if (!heldOn.isSame(dayjs(), 'day')) return fetchLeads(variables, true);
      const isSameList = requests.follow();
      try {
        const { data } = await askForPage(variables, '1');
        const newest = leads[0]?.data[0]?.updatedDate ?? 0;
        const isNew = ({ updatedDate }: Lead) => dayjs(updatedDate ?? null).isAfter(newest);
        if (isSameList() && data.some(isNew)) setHasNewLeads(true);
      } catch (failure) {
        apolloClientLogger({ key: 'lookForNewLeads', error: failure });
      }
    },
    [askForPage, fetchLeads, heldOn, leads, requests],
  );

  const updateLeadSections = useCallback(
    (leadId: string) => setLeads((held) => updateDataInSections(held, leadId)),
    [],
  );

  const mutateReadLead = useCallback(
    async ({ leadId }: { leadId: string }) => {
      const variables = { input: { leadList: [leadId] } };
      reads.current += 1;
      await client.mutate({ mutation: READ_LEAD, variables }).catch(() => {});
      reads.current += 1; // a page that was asked for meanwhile may not know of it
    },
    [client],
  );

  return {
    leads,
    heldFor,
    pagination,
    error,
    loadMoreError,
    loading,
    refreshing,
    isLoadMore,
    hasNewLeads,
    setHasNewLeads,
    fetchLeads,
    refreshLeads,
    loadMore,
    lookForNewLeads,
    updateLeadSections,
    mutateReadLead,
  };
}
