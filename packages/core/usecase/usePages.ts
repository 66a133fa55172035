import { Newest } from '@core/lifecycle';
import { useCallback, useEffect, useState } from 'react';
import type { Outcome } from './requestAtoms';

interface Page<Item> {
  items: readonly Item[];
  /** Over all pages, where the service tells. */
  total?: number;
}

interface Pages<Item> {
  items: readonly Item[];
  total: number;
  /** How many pages have come, and how many items they held. */
  pages: number;
  received: number;
  isComplete: boolean;
  status: 'loading' | 'loadingMore' | 'loaded' | 'failed';
}

/**
 * `page` counts from 1, `offset` is the number of items before it. Resolves with nothing when
 * something else has been asked for meanwhile.
 */
export type LoadPage<Item> = (
  page: number,
  offset: number,
) => Promise<Outcome<Page<Item>> | undefined>;

const nothing = {
  items: [],
  total: 0,
  pages: 0,
  received: 0,
  isComplete: false,
  status: 'loading',
} as const;

/**
 * A list that grows page by page, and begins anew whenever `loadPage` changes. It ends at its
 * total, or at a page that brings nothing new: some services repeat their last one for ever.
 */
export function usePages<Item>(loadPage: LoadPage<Item>, idOf: (item: Item) => string | number) {
  const [list, setList] = useState<Pages<Item>>(nothing);
  const [newest] = useState(() => new Newest());

  // biome-ignore lint/correctness/useExhaustiveDependencies: what names an item does not change
  const load = useCallback(
    async (before: Pages<Item>) => {
      const isNewest = newest.begin();
      setList({ ...before, status: before.pages === 0 ? 'loading' : 'loadingMore' });
      const outcome = await loadPage(before.pages + 1, before.received);
      if (!outcome || !isNewest()) return;
      setList(
        outcome.status === 'failure'
          ? { ...before, status: 'failed' }
          : withPage(before, outcome.data, idOf),
      );
    },
    [loadPage, newest],
  );

  useEffect(() => {
    load(nothing);
  }, [load]);

  const { items, total, status } = list;
  return {
    items,
    total,
    status,
    loadMore: async () => {
      if (status === 'loaded' && !list.isComplete) await load(list);
    },
    /** After a failure, asks again for the page that is missing. */
    retry: () => load(list),
  };
}

function withPage<Item>(
  before: Pages<Item>,
  page: Page<Item>,
  idOf: (item: Item) => string | number,
): Pages<Item> {
  // A list that has grown at its top pushes known items onto the next page.
  const known = new Set(before.items.map(idOf));
  const added = page.items.filter((item) => !known.has(idOf(item)));
  const items = [...before.items, ...added];
  const received = before.received + page.items.length;
  return {
    items,
    total: page.total ?? items.length,
    pages: before.pages + 1,
    received,
    isComplete: added.length === 0 || received >= (page.total ?? Infinity),
    status: 'loaded',
  };
}
