import type { Outcome } from '@core/usecase';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

interface Page {
  /** From 1. */
  number: number;
  /** How many entries came before it. */
  offset: number;
}

/**
 * A list that grows by a page with each call of `loadMore`, until an empty one comes. A page that
 * failed is asked for again by the next call, the first one by `retry`.
 */
export function usePages<Entry>(
  fetch: (page: Page) => Promise<Outcome<Entry[]> | undefined>,
  onFailure: () => void,
) {
  const [entries, setEntries] = useState<Entry[]>([]);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const next = useRef({ number: 1, offset: 0, isAwaited: false, isLast: false });

  const load = async () => {
    const page = next.current;
    if (page.isAwaited || page.isLast) return;
    page.isAwaited = true;
    setState('loading');
    const outcome = await fetch({ number: page.number, offset: page.offset });
    page.isAwaited = false;
    if (outcome?.status !== 'success') {
      setState('failed');
      if (outcome) onFailure();
      return;
    }
    page.number += 1;
    page.offset += outcome.data.length;
    page.isLast = outcome.data.length === 0;
    setEntries((before) => [...before, ...outcome.data]);
    setState('ready');
  };

  const begin = useEffectEvent(load);
  useEffect(() => {
    begin();
  }, []);

  // A list that is still empty says, too, that its end is reached: that is no wish to try again.
  const loadMore = async () => {
    if (next.current.offset > 0) await load();
  };
  return { entries, state, loadMore, retry: load };
}
