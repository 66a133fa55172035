import type { Outcome } from '@core/usecase';
import { useCallback, useEffect, useState } from 'react';

interface Page<Item> {
  items: readonly Item[];
  /** Over all pages. */
  total: number;
}

interface Pages<Item> extends Page<Item> {
  /** The number of the last one. */
  page: number;
  status: 'loading' | 'loadingMore' | 'loaded' | 'failed';
}

/** Resolves with nothing when something else has been asked for meanwhile. */
export type LoadPage<Item> = (page: number) => Promise<Outcome<Page<Item>> | undefined>;

/** A list that grows page by page, and begins anew whenever `loadPage` changes. */
export function usePages<Item>(loadPage: LoadPage<Item>) {
  const [pages, setPages] = useState<Pages<Item>>({
    items: [],
    total: 0,
    page: 0,
    status: 'loading',
  });

  const load = useCallback(
    async (page: number) => {
      const isFirst = page === 1;
      setPages((before) =>
        isFirst
          ? { items: [], total: 0, page: 0, status: 'loading' }
          : { ...before, status: 'loadingMore' },
      );
      const outcome = await loadPage(page);
      if (!outcome) return;
      setPages((before) =>
        outcome.status === 'failure'
          ? { ...before, status: 'failed' }
          : {
              items: [...before.items, ...outcome.data.items],
              total: outcome.data.total,
              page,
              status: 'loaded',
            },
      );
    },
    [loadPage],
  );

  useEffect(() => {
    load(1);
  }, [load]);

  const { items, total, page, status } = pages;
  return {
    items,
    total,
    status,
    loadMore() {
      if (status === 'loaded' && items.length < total) load(page + 1);
    },
    /** After a failure, asks again for the page that is missing. */
    retry: () => load(page + 1),
  };
}
