import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { NO_INTERNET_ERROR, RequestRetryType } from '@vd/base/constants/requests';
import { bffUrl } from '@vd/base/endpoints/urls';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { NET_INFO } from '@vd/base/navigation/routes';
import { NetworkService } from '@vd/base/network/NetworkService';
import { perform } from '@vd/domain/requests/perform';
import type { ManagedListing } from '../ManagedListing';
import { readListing } from '../readListing';
import { pageSize } from './ListingChoices';
import { ListingLoading, pagesOf } from './ListingLoading';

/** Reads listings apart from the pages of the list: single ones, some, or the first. */
export abstract class ListingRereads extends ListingLoading {
  /** The listings at the top of the list, loaded or not; nothing when they cannot be had. */
  async fetchFirstListings(limit: number) {
    let first: ManagedListing[] | undefined;
    await perform({
      task: 'fetching first listings',
      send: () => this.askListings({ ...this.nextQuestion, page: 1, limit }),
      show: ({ listings }) => {
        first = listings;
      },
    });
    return first;
  }

  /** One listing as the service has it. Rejects when it cannot be read. */
  async askListing(listingId: number | string, statusCode?: string) {
    const { locale } = this.appStateStore;
    const listing = await NetworkService.get<ManagedListing>(
      pathOf`/listingManagement/${listingId}`,
      { data: { region: Config.COUNTRY, locale, status_code: statusCode } },
      { keepsNulls: true },
      bffUrl(locale),
    );
    return readListing(listing);
  }

  /** Reads one listing again. The loader goes down in any case. */
  async updateListingAfterRepost(
    listingId: number,
    moveToTop = false,
    onSuccess?: (listing: ManagedListing) => void,
    onError?: () => void,
    hideLoader = false,
    allowWhenListEmpty = false,
    statusCode?: string,
  ) {
    if (!hideLoader) this.appStateStore.isLoading = true;
    this.changes.begin();
    let updated: ManagedListing | undefined;
    await perform({
      task: 'updating listing after repost',
      send: () => this.askListing(listingId, statusCode),
      show: (listing) => {
        const isWanted = this.getDataSource().length > 0 || allowWhenListEmpty;
        if (listing.id !== listingId || !isWanted) return;
        updated = this.updateListing(listing, moveToTop, {}, statusCode);
      },
    });
    this.appStateStore.isLoading = false;
    if (updated) onSuccess?.(updated);
    else onError?.();
  }

  /** Reads some of the listings that are shown again. */
  async updateMultipleListings(
    listingIds: number[],
    onSuccess?: () => void,
    onError?: (failure: unknown) => void,
  ) {
    const repeat = () => this.updateMultipleListings(listingIds, onSuccess, onError);
    this.changes.begin();
    const { minstartdate: _, maxstartdate: __, ...params } = this.getListingParams();
    let failure: unknown;
    const isDone = await perform({
      send: () =>
        this.askListings(
          {
            ...params,
            limit: pageSize * pagesOf(this.fetchInfo.displayedAmount),
            page: 1,
            'listing_id[]': listingIds.join(),
          },
          { retry: { id: 'listings', type: RequestRetryType.None, request: repeat } },
        ),
      show: ({ listings }) => {
        for (const listing of listings) this.updateListing(listing);
      },
      fail: (reason) => {
        failure = reason;
      },
    });
    this.appStateStore.isLoading = false;
    if (failure === NO_INTERNET_ERROR) {
      const onTryAgain = () => {
        this.appStateStore.isLoading = true;
        repeat();
      };
      NavigationService.navigate(NET_INFO, { onTryAgain });
    }
    if (isDone) onSuccess?.();
    else onError?.(failure);
  }
}
