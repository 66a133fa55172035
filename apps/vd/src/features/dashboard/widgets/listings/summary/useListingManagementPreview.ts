import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import type { ManagedListing } from '@vd/features/listings/model/ManagedListing';
import { SortOrder, SortParam } from '@vd/features/listings/model/SortParam';
import { useStore } from '@vd/shell/hooks';
import { NetworkService } from '@vd/shell/network';
import { perform } from '@vd/state/requests';
import { useEffect, useState } from 'react';
import { type ListingTypeFilters, statusCodes } from './ListingTypeFilters';
import { type ListingPreview, toListingPreview } from './toListingPreview';

const LISTING_MANAGEMENT_ENDPOINT = '/listingManagement';

/**
 * The two newest listings of a group, asked for anew when the numbers of the groups change. Its caller
 * observes the stores.
 */
export function useListingManagementPreview(filter: ListingTypeFilters, numbers: string) {
  const { auth, appState } = useStore();
  const { agentId } = auth;
  const { locale } = appState;
  const [listings, setListings] = useState<ListingPreview[]>([]);
  const [isLoading, setLoading] = useState(false);
  const [fetches] = useState(() => new Newest());

  // biome-ignore lint/correctness/useExhaustiveDependencies: with other numbers, a listing has come or gone
  useEffect(() => {
    const status_code = statusCodes[filter];
    if (!status_code) {
      fetches.forget(); // what is still on its way belongs to another group
      setListings([]);
      setLoading(false);
    } else if (agentId) {
      perform({
        fetches,
        progress: { begin: () => setLoading(true), end: () => setLoading(false) },
        send: () =>
          NetworkService.get<{ listings?: ManagedListing[] }>(LISTING_MANAGEMENT_ENDPOINT, {
            data: {
              agent_id: agentId,
              region: Config.COUNTRY,
              locale,
              status_code,
              sort: SortParam.StartDate,
              order: SortOrder.Descending,
              page: 1,
              limit: 2,
            },
          }),
        show: (reply) =>
          setListings((reply.listings ?? []).map((listing) => toListingPreview(listing, locale))),
        fail: () => setListings([]),
      });
    }
  }, [filter, numbers, agentId, locale, fetches]);

  return { listings, isLoading };
}
