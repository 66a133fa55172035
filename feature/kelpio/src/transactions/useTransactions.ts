import { useAtomValue } from 'jotai';
import { useAtomCallback } from 'jotai/utils';
import { useCallback, useState } from 'react';
import type { PageInfo, Transaction } from '../services/answers';
import { statusOf, transactionCursorAtom, transactionsResultAtom } from '../state';

interface Held {
  /** The answer that was taken in last. */
  seen?: unknown;
  /** Counts the searches; a further page belongs to the one before. */
  search: number;
  transactions: Transaction[];
  pageInfo: PageInfo;
  /** After which more has been asked for. */
  moreAfter?: string;
}

/** All transactions that have come so far. */
export function useTransactions() {
  const result = useAtomValue(transactionsResultAtom);
  const cursor = useAtomValue(transactionCursorAtom);
  const [held, hold] = useState<Held>({ search: 0, transactions: [], pageInfo: {} });
  // Filters that change meanwhile take the cursor away, and with it what was asked for.
  const isMore = held.moreAfter !== undefined && held.moreAfter === cursor;

  if (result.status === 'success' && result !== held.seen) {
    const { edges, pageInfo = {} } = result.data ?? {};
    const page = (edges ?? []).map(({ node }) => node);
    hold({
      seen: result,
      search: isMore ? held.search : held.search + 1,
      transactions: isMore ? [...held.transactions, ...page] : page,
      pageInfo,
    });
  }

  const { hasNextPage, endCursor, totalCount = 0 } = held.pageInfo;
  const askForMore = useAtomCallback(
    useCallback((get, set, after: string) => {
      // After a failure the cursor is there already.
      if (get(transactionCursorAtom) === after) set(transactionsResultAtom);
      else set(transactionCursorAtom, after);
    }, []),
  );
  const { isLoading, error } = statusOf(result);
  const isKept = isMore || result.status === 'success';

  return {
    search: held.search,
    data: isKept ? held.transactions : [],
    totalCount: isKept ? totalCount : 0,
    isLoading,
    error,
    fetchMore() {
      if (!hasNextPage || !endCursor || isLoading) return;
      hold({ ...held, moreAfter: endCursor });
      askForMore(endCursor);
    },
  };
}
