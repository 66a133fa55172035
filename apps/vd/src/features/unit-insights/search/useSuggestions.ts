import { Newest } from '@core/lifecycle';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRecovery } from '../queries/recovery';
import type { AddressSuggestion } from './AddressSuggestion';
import { fetchAutocompleteSuggestions } from './addressRequests';

const typingPause = 300;

interface Found {
  text: string;
  page: number;
  suggestions: AddressSuggestion[];
  hasMore: boolean;
}

const nothing: Found = { text: '', page: 0, suggestions: [], hasMore: false };

/** Searches once the agent pauses, and goes on page by page. */
export function useSuggestions(text: string) {
  const [found, setFound] = useState(nothing);
  const [fetches] = useState(() => new Newest());
  const isFetching = useRef(false);

  const fetchPage = async (page: number) => {
    const isNewest = fetches.begin();
    isFetching.current = true;
    const suggestions = await fetchAutocompleteSuggestions(text, page);
    if (!isNewest()) return;
    isFetching.current = false;
    setFound((before) => {
      const known = page > 1 ? before.suggestions : [];
      const added = suggestions.filter(({ id }) => !known.some((one) => one.id === id));
      return { text, page, suggestions: [...known, ...added], hasMore: added.length > 0 };
    });
  };

  const search = useEffectEvent(() => fetchPage(1));
  // biome-ignore lint/correctness/useExhaustiveDependencies: every text is searched for
  useEffect(() => {
    fetches.forget();
    const pause = setTimeout(() => search(), typingPause);
    return () => clearTimeout(pause);
  }, [text, fetches]);

  // An outage leaves a search that has found nothing.
  useRecovery(found.page > 0 && found.suggestions.length === 0, () => fetchPage(1));

  return {
    suggestions: found.suggestions,
    isLoading: !!text.trim() && found.text !== text,
    loadMore: () => {
      if (found.hasMore && found.text === text && !isFetching.current) fetchPage(found.page + 1);
    },
  };
}
