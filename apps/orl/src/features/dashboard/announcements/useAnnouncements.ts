import { type GraphqlFailure, useGraphqlClient } from '@orl/shell/graphql';
import { VerifyAccountExpired } from '@orl/shell/helpers/VerifyAccountExpired';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { AnnouncementRecord } from '../data/DashboardData';
import { announcementQuery } from './announcementQuery';

interface Page {
  announcementList?: {
    data?: (AnnouncementRecord | null)[] | null;
    pagination?: { nextPageToken?: number | string | null } | null;
  } | null;
}

const limit = 10;

/** All announcements, page after page. */
export function useAnnouncements() {
  const client = useGraphqlClient();
  const isAsking = useRef(false);
  const [announcements, setAnnouncements] = useState<AnnouncementRecord[]>([]);
  /** Nothing before the first page, null after the last one. */
  const [nextPage, setNextPage] = useState<number | string | null>();
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [accountExpired, setAccountExpired] = useState(false);

  const loadMore = useCallback(async () => {
    if (nextPage === null || isAsking.current) return;
    isAsking.current = true;
    setFailed(false);
    try {
      const { announcementList } = await client.query<Page>({
        query: announcementQuery,
        variables: nextPage === undefined ? { limit } : { limit, page: Number(nextPage) },
        fetchPolicy: 'network-only',
      });
      const page = (announcementList?.data ?? []).filter((one) => one !== null);
      setAnnouncements((loaded) => [...loaded, ...page]);
      setNextPage(announcementList?.pagination?.nextPageToken ?? null);
    } catch (failure) {
      setFailed(true);
      if (VerifyAccountExpired(failure as GraphqlFailure)) setAccountExpired(true);
    } finally {
      isAsking.current = false;
      setLoading(false);
    }
  }, [client, nextPage]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first page; the agent asks for more
  useEffect(() => {
    loadMore();
  }, []);

  return { announcements, nextPage, isLoading, hasFailed, accountExpired, loadMore };
}
