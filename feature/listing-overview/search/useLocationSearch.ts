import { success } from '@core/result';
import { useSetAtom } from 'jotai';
import { useCallback, useEffect, useState } from 'react';
import { searchLocationsActionAtom } from '../atoms';
import { type LocationSuggestion, SEARCH_PAGE_SIZE } from '../data/SearchLocationsUseCase';
import { usePages } from '../usePages';

/** In milliseconds after the last letter. */
const PAUSE = 300;

/** The places that fit what the agent types, once the agent pauses. */
export function useLocationSearch(text: string) {
  const [query, setQuery] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setQuery(text.trim()), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  const search = useSetAtom(searchLocationsActionAtom);
  const loadPage = useCallback(
    async (page: number) => {
      const outcome = await search(query ? { query, page } : null);
      if (!query) return success({ items: [] as LocationSuggestion[], total: 0 });
      if (outcome?.status !== 'success') return outcome;
      // The service does not say how many there are: after a full page there may be more.
      const isFull = outcome.data.length === SEARCH_PAGE_SIZE;
      return success({ items: outcome.data, total: isFull ? Infinity : 0 });
    },
    [search, query],
  );
  return { query, ...usePages(loadPage) };
}
