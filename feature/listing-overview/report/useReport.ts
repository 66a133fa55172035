/*
 * Feeds the report to usePages, 20 rows to a page, for the current agent, filters and chosen
 * place. A page that did not succeed is passed on as it came.
 */
import { success } from '@core/result';
import { usePages } from '@core/usecase';
import { useAtomValue, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { fetchListingsActionAtom, listingOverviewAgentIdAtom } from '../atoms';
import type { ReportFilters } from '../data/reportFilters';
import type { LocationSuggestion } from '../data/SearchLocationsUseCase';

const PAGE_SIZE = 20;

/** The rows of the report, as sorted and filtered. */
export function useReport(filters: ReportFilters, selectedLocation?: LocationSuggestion) {
  const agentId = useAtomValue(listingOverviewAgentIdAtom);
  const fetchListings = useSetAtom(fetchListingsActionAtom);
  // The filters need a stable identity from the caller: an equal but new object makes a new
  // loadPage.
  const loadPage = useCallback(
    async (page: number) => {
      const outcome = await fetchListings({
        agentId,
        filters,
        selectedLocation,
        page,
        limit: PAGE_SIZE,
      });
      if (outcome?.status !== 'success') return outcome;
      // Without a total the page counts as the whole: 7 rows give a total of 7, and no data gives
      // 0.
      const { data = [], total = data.length } = outcome.data;
      return success({ items: data, total });
    },
    [fetchListings, agentId, filters, selectedLocation],
  );
  return usePages(loadPage, ({ listingId }) => listingId);
}
