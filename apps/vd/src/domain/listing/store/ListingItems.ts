import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { ListingStatusCodes, MY_LISTING_ISSUE_CODE } from '@vd/base/constants/listingCodes';
import { Countries } from '@vd/base/constants/markets';
import { NO_INTERNET_ERROR, RequestRetryType } from '@vd/base/constants/requests';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { NET_INFO } from '@vd/base/navigation/routes';
import { perform } from '@vd/domain/requests/perform';
import { runInAction } from 'mobx';
import { makeAdProducts } from '../ad-products/makeAdProducts';
import { isTemporaryListing } from '../isTemporaryListing';
import type {
  AdvertItem,
  IssuesById,
  ListingIssue,
  ListingItem,
  ManagedListing,
} from '../ManagedListing';
import { ListingChoices, pageSize, pagesOf } from './ListingChoices';
import type { Eligibility } from './ListingRequests';

type ListName = 'data' | 'searchData';

const advert: AdvertItem = { id: 3, isAdvertising: true };
const advertPlace = 2;

export const isListing = (item: ListingItem): item is ManagedListing => !item.isAdvertising;

const isUnlike =
  (...ids: number[]) =>
  ({ id }: ManagedListing) =>
    !ids.includes(id);

/** The listings that the agent sees. */
export abstract class ListingItems extends ListingChoices {
  /** The listings of a status, and those that a search has found. */
  data: ListingItem[] = [];
  searchData: ListingItem[] = [];
  /** How many there are in all, loaded or not. */
  dataTotal = 0;
  totalListingsUnderSelectedStatusCode = 0;
  uniqueSearchRecords = 0;
  isAdvertisementVisible = false;
  leadsExist = { unread: false, total: false };
  /** What the agent has done with listings. A page that was asked for before does not know of it. */
  protected readonly changes = new Newest();

  /** What is shown, also when it is the result of a search, unless the browsed list is wanted. */
  getDataSource(isBrowsed: boolean, withAdvert: false): ManagedListing[];
  getDataSource(isBrowsed?: boolean, withAdvert?: boolean): ListingItem[];
  getDataSource(isBrowsed = false, withAdvert = true) {
    const items = isBrowsed ? this.data : this[this.shownList];
    return withAdvert ? items : items.filter(isListing);
  }

  getListingById(id: number | string) {
    return this.getDataSource(false, false).find((listing) => listing.id === Number(id));
  }

  /** Puts a listing in the place of its earlier state, or on top. Returns it as it is shown. */
  updateListing(
    listing: ManagedListing,
    moveToTop = false,
    extra: Partial<ManagedListing> = {},
    statusCode?: string,
  ) {
    // What was wrong with a listing that was read again may have been mended.
    const isReadAgain = this.getListingById(listing.id) !== listing;
    const listingIssues = isReadAgain ? undefined : listing.listingIssues;
    const updated = this.prepare({ ...listing, listingIssues, ...extra });
    const shown = this.getDataSource(false, false);
    if (moveToTop || (shown.length === 0 && statusCode !== ListingStatusCodes.Draft)) {
      this.show(this.shownList, [updated, ...shown.filter(isUnlike(listing.id))]);
    } else if (statusCode !== ListingStatusCodes.Draft) {
      this.change(listing.id, () => updated);
    }
    return updated;
  }

  removeListingFromList(listingId: number) {
    this.changes.begin();
    this.dataTotal = Math.max(0, this.dataTotal - 1);
    this.remove(listingId);
    this.listingIssues.fetchAndUpdateListingIssues();
  }

  /** The listings go in the next turn, all at once. */
  removeMultipleFromList(listingIds: number[]) {
    this.changes.begin();
    this.dataTotal = Math.max(0, this.dataTotal - listingIds.length);
    setTimeout(() => runInAction(() => this.remove(...listingIds)));
  }

  checkIfLeadsExists(unread: number, total: number) {
    const { leadsExist } = this;
    this.leadsExist = {
      unread: leadsExist.unread || unread > 0,
      total: leadsExist.total || total > 0,
    };
  }

  /** The agent has answered a lead of the listing that was unread. */
  updateListingLeadCount(listingId: number | string) {
    this.change(Number(listingId), (listing) => {
      const { unread = 0, total = 0 } = listing.leadsCount ?? {};
      return { ...listing, leadsCount: { unread: Math.max(0, unread - 1), total } };
    });
  }

  /**
   * Looks the issues up once, for the listing and those beside it, which the agent sees next: not for all
   * listings, since thousands may be loaded.
   */
  lookUpIssues(listing: ManagedListing) {
    if (listing.listingIssues) return listing.listingIssues;
    const shown = this.getDataSource(false, false);
    const place = shown.indexOf(listing);
    const first = place - (place % pageSize);
    const near = place === -1 ? [listing] : shown.slice(first, first + pageSize);
    const asked = near.filter(({ listingIssues }) => !listingIssues);
    const answer = this.fetchListingIssues(asked.map(({ id }) => id));
    for (const one of asked) {
      one.listingIssues = answer.then((issues) => {
        if (!issues) one.listingIssues = undefined; // to be asked again
        return issues && this.issuesOf(one, issues);
      });
    }
    return listing.listingIssues;
  }

  async fetchListingIssues(listingIds: number | number[], listing?: ManagedListing) {
    let issues: IssuesById | undefined;
    await perform({
      task: 'fetchListingIssues',
      send: () => this.requests.issues(listingIds),
      show: (reply) => {
        issues = listing ? this.withMissingPlace(listing, reply) : reply;
      },
    });
    return issues;
  }

  async fetchListingIssue(listing: ManagedListing) {
    const issues = await this.fetchListingIssues(listing.id, listing);
    return (issues && !Array.isArray(issues) && issues[listing.id]) || [];
  }

  addMissingPostalCodeIssue(issues: unknown, listingId: number): IssuesById {
    const issue: ListingIssue = { code: MY_LISTING_ISSUE_CODE.MISSING_POSTAL_CODE_FIELD };
    if (Array.isArray(issues) && issues.length === 0) return { [listingId]: [issue] };
    if (typeof issues !== 'object' || Array.isArray(issues)) return [];
    return Object.fromEntries(
      Object.entries(issues ?? {}).flatMap(([id, known]) =>
        Array.isArray(known) ? [[id, [issue, ...known]]] : [],
      ),
    );
  }

  async getListingVerificationEligibility(listingId: number): Promise<Eligibility | null> {
    let eligibility: Eligibility | null = null;
    if (!this.authStore.agentId) return eligibility;
    await perform({
      task: 'getListingVerificationEligibility',
      send: () => this.requests.verificationEligibility(listingId),
      show: (reply) => {
        eligibility = reply;
      },
    });
    return eligibility;
  }

  /** One listing as the service has it. Rejects when it cannot be read. */
  askListing(listingId: number | string, statusCode?: string) {
    return this.requests.listing(listingId, statusCode);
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
        this.requests.page(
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

  protected get shownList(): ListName {
    return this.isSearchingProperty ? 'searchData' : 'data';
  }

  protected show(list: ListName, listings: ManagedListing[]) {
    const hasAdvert = this.isAdvertisementVisible && listings.length >= advertPlace;
    this[list] = hasAdvert
      ? [...listings.slice(0, advertPlace), advert, ...listings.slice(advertPlace)]
      : listings;
  }

  /** Changes a listing wherever it is shown. */
  protected change(listingId: number, update: (listing: ManagedListing) => ManagedListing) {
    for (const list of ['data', 'searchData'] as const) {
      if (!this[list].some(({ id }) => id === listingId)) continue;
      this[list] = this[list].map((item) =>
        isListing(item) && item.id === listingId ? update(item) : item,
      );
    }
  }

  /** What the card needs beside the listing as it was served. */
  protected prepare(listing: ManagedListing): ManagedListing {
    const { statusCode = ListingStatusCodes.Active } = listing;
    const isActive = statusCode === ListingStatusCodes.Active;
    return {
      ...listing,
      products: isActive ? makeAdProducts(listing, this.featuresStore.data) : [],
    };
  }

  private remove(...listingIds: number[]) {
    for (const list of ['data', 'searchData'] as const) {
      this.show(list, this[list].filter(isListing).filter(isUnlike(...listingIds)));
    }
  }

  /** Of the issues of several listings those of one. */
  private issuesOf(listing: ManagedListing, issues: IssuesById) {
    const own = Array.isArray(issues) ? undefined : issues[listing.id];
    return this.withMissingPlace(listing, own ? { [listing.id]: own } : []);
  }

  private withMissingPlace(listing: ManagedListing, issues: IssuesById) {
    const isPlaceMissing = Config.COUNTRY === Countries.Sg && isTemporaryListing(listing);
    return isPlaceMissing ? this.addMissingPostalCodeIssue(issues, listing.id) : issues;
  }
}
