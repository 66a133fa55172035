import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { adProductsUrl, bffUrl, productAutoUrl } from '@vd/base/endpoints/urls';
import { RequestFailure, refusalOf } from '@vd/base/network/failures';
import { NetworkService } from '@vd/base/network/NetworkService';
import { perform } from '@vd/domain/requests/perform';
import { performOnce } from '@vd/domain/requests/performOnce';
import { AvailabilityActionTypes } from '../AvailabilityActionTypes';
import type { ManagedListing, SingleStatusCode } from '../ManagedListing';
import { pageSize } from './ListingChoices';
import { ListingRanks } from './ListingRanks';

type Callback = () => void;
/** Gets the words of the service, or the key of the text that says what has happened. */
type OnRefusal = (description?: string, reason?: string) => void;
type Refusal = ReturnType<typeof refusalOf>;

interface Action {
  /** Tells it from the other things that are done with a listing. */
  name: string;
  listingIds: number[];
  /** Completes "Error while ..." in the log; without it nothing is logged. */
  task?: string;
  /** Whether the global loader shows meanwhile; without it the loader is left alone. */
  loader?: boolean;
  /** The loader stays for what the caller does next. */
  keepsLoader?: boolean;
  send: () => Promise<unknown>;
  /** Looks whether it has happened, when the answer got lost. */
  wasDone: () => Promise<boolean>;
  /** Belongs to the action: it has ended only afterwards. */
  follow?: () => Promise<void>;
  onSuccess?: Callback;
  onError?: (refusal: Refusal, reason?: string) => void;
}

interface StatusChange {
  listing: ManagedListing | ManagedListing[];
  /** Where in the app the agent was. */
  origin?: string;
}

export const json = { headers: { 'Content-Type': 'application/json' } };
const pastCodes = ListingStatusCodes.Past.split(',');

/** What the agent does with listings. */
export abstract class ListingActions extends ListingRanks {
  /** The page at which the list goes on after a change of many listings. */
  listingMultiSelectPage = 1;
  postAdProductActionshouldChangeListingPosition = false;
  postAdProductActionListingId = 0;
  postListingAction = false;
  postActionListingId = 0;
  updateAvailableListingStatus: AvailabilityActionTypes | null = null;
  /** The paid or ending actions that run, by listing. Further ones are not begun meanwhile. */
  protected readonly busy = new Map<number, string>();

  async updateAvailabilityStatus(
    postActionListingId: number,
    status: AvailabilityActionTypes,
    skipRefresh = false,
    onSuccess?: Callback,
    onError?: OnRefusal,
  ) {
    const query = `region=${Config.COUNTRY}&agent_id=${this.authStore.agentId}`;
    const listingIds = [postActionListingId];
    const send = () =>
      this.send(`/listingManagement/availability-status?${query}`, { status, listingIds });
    const isEnding = status === AvailabilityActionTypes.Completed;
    await this.act({
      name: status,
      listingIds,
      loader: true,
      send,
      // Only the end of a listing cannot be told twice.
      wasDone: () => (isEnding ? this.areGone(listingIds) : send().then(() => true)),
      follow: async () => {
        this.postActionListingId = postActionListingId;
        this.updateAvailableListingStatus = status;
        this.listingIssues.fetchAndUpdateListingIssues(); // one listing less is in question
        if (skipRefresh) return;
        if (isEnding) {
          this.removeListingFromList(postActionListingId);
          await this.fetchListing({ fetchNew: true });
        } else {
          await this.updateListingAfterRepost(postActionListingId);
        }
      },
      onSuccess,
      onError: ({ statusDescription }, reason) => onError?.(statusDescription, reason),
    });
  }

  async deactivateListing(change: StatusChange, onSuccess?: Callback, onError?: OnRefusal) {
    await this.changeListingStatus(change, ListingStatusCodes.Del, onSuccess, onError);
  }

  async markListingAsCompleted(change: StatusChange, onSuccess?: Callback, onError?: OnRefusal) {
    await this.changeListingStatus(change, ListingStatusCodes.Comp, onSuccess, onError);
  }

  /** Ends one listing, or many at once. */
  async changeListingStatus(
    { listing, origin }: StatusChange,
    statusCode: SingleStatusCode,
    onSuccess?: Callback,
    onError?: OnRefusal,
  ) {
    const listings = [listing].flat();
    const listingIds = listings.map(({ id }) => id);
    if (listingIds.length === 0) return;
    const { agentId } = this.authStore;
    await this.act({
      name: statusCode,
      listingIds,
      task: 'changing listing status',
      loader: true,
      send: () =>
        this.send(`/listingManagement/delist?region=${Config.COUNTRY}`, {
          listingIds,
          agentId,
          statusCode,
          origin,
        }),
      wasDone: () => this.areGone(listingIds),
      onSuccess: () => {
        // Not before: a card that is drawn meanwhile shows the listing as the service has it.
        for (const one of listings) one.statusCode = statusCode;
        if (Array.isArray(listing)) this.goOnWithout(listingIds);
        else this.removeListingFromList(listing.id);
        onSuccess?.();
      },
      onError: ({ statusDescription }, reason) => onError?.(statusDescription, reason),
    });
  }

  /** Removes a draft or a past listing for good. An active one has to be deactivated first. */
  async deleteListing(
    { id, statusCode }: Pick<ManagedListing, 'id' | 'statusCode'>,
    onSuccess?: Callback,
    onError?: OnRefusal,
  ) {
    if (statusCode === ListingStatusCodes.Active) return;
    const kind = statusCode && pastCodes.includes(statusCode) ? 'past' : 'draft';
    const { locale } = this.appStateStore;
    await this.act({
      name: 'delete',
      listingIds: [id],
      send: async () => {
        const reply = await NetworkService.del<{ status?: string }>(
          pathOf`/listing/${kind}/${id}`,
          { data: { region: Config.COUNTRY, locale: Config.LOCALE } },
          json,
          bffUrl(locale),
        );
        if (reply.status !== 'OK') {
          throw new RequestFailure('The listing was not removed.', { status: 409, data: {} });
        }
      },
      wasDone: () => this.areGone([id], statusCode ?? ListingStatusCodes.Draft),
      onSuccess: () => {
        this.removeListingFromList(id);
        onSuccess?.();
      },
      onError: ({ statusDescription }, reason) => onError?.(statusDescription, reason),
    });
  }

  /** Publishes a listing for the charge that the agent has seen. */
  async activateListing(
    { id, charge, origin }: { id: number; charge: number; origin?: string },
    onSuccess?: Callback,
    onError?: (status?: number, description?: string, reason?: string) => void,
    showLoader = true,
  ) {
    await this.act({
      name: 'activate',
      listingIds: [id],
      task: 'activating listing',
      loader: showLoader,
      send: () =>
        this.send(
          `/listing/activate?region=${Config.COUNTRY}`,
          { listingId: id, expectedCredit: charge, userId: this.authStore.agentId, origin },
          adProductsUrl(this.appStateStore.locale),
        ),
      wasDone: async () => !(await this.areGone([id])),
      onSuccess: () => {
        this.removeListingFromList(id);
        onSuccess?.();
      },
      onError: ({ status, statusDescription }, reason) =>
        onError?.(status, statusDescription, reason),
    });
  }

  async addNote(
    { listingId, note }: { listingId: number; note: string },
    onSuccess?: Callback,
    onError?: (failure: unknown) => void,
  ) {
    this.appStateStore.isLoading = true;
    let failure: unknown;
    const isDone = await perform({
      task: 'adding note to listing',
      send: () =>
        NetworkService.patch(
          `${pathOf`/listingManagement/${listingId}`}?region=${Config.COUNTRY}`,
          { data: { notes: note } },
          json,
          bffUrl(this.appStateStore.locale),
        ),
      show: () => {
        this.changes.begin();
        this.change(listingId, (listing) => ({ ...listing, notes: note }));
      },
      fail: (reason) => {
        failure = reason;
      },
    });
    this.appStateStore.isLoading = false;
    if (isDone) onSuccess?.();
    else onError?.(failure);
  }

  /** Whether the agent is told when a slot of a product frees up. */
  async fetchNotificationStatus(listingIds: number[], productType: string) {
    let status: unknown = null;
    await perform({
      task: 'fetchNotificationStatus',
      send: () =>
        NetworkService.get(
          pathOf`/api/v1/product/${productType}/notificationStatus`,
          { data: { region: Config.COUNTRY, agentId: this.authStore.agentId, listingIds } },
          {},
          productAutoUrl(this.appStateStore.locale),
          '',
        ),
      show: (reply) => {
        status = reply;
      },
    });
    return status;
  }

  /** One action runs at a time for a listing, however often it is pressed. */
  protected async act(action: Action) {
    const { name, listingIds, loader, keepsLoader, follow, onSuccess, onError } = action;
    if (listingIds.some((id) => this.busy.has(id))) {
      // Pressed again, it is under way. Anything else is not begun, which the agent has to know.
      if (listingIds.some((id) => this.busy.get(id) !== name)) onError?.({});
      return;
    }
    for (const id of listingIds) this.busy.set(id, name);
    if (loader !== undefined) this.appStateStore.isLoading = loader;
    const settlement = await performOnce(action);
    const isDone = settlement?.outcome === 'done';
    if (isDone) await follow?.();
    for (const id of listingIds) this.busy.delete(id);
    if (loader !== undefined && !(isDone && keepsLoader)) this.appStateStore.isLoading = false;
    if (!settlement) return;
    if (settlement.outcome === 'done') {
      onSuccess?.();
      return;
    }
    onError?.(refusalOf(settlement.failure), settlement.reason);
    // The list shows what has become of it as soon as somebody knows.
    if (settlement.outcome === 'unclear') await this.fetchListing({ isUpdate: true });
  }

  /** Whether the service has none of the listings under a status any more. */
  private async areGone(listingIds: number[], statusCode: string = ListingStatusCodes.Active) {
    const { total } = await this.askListings({
      ...this.getCommonListingParams(),
      'listing_id[]': listingIds.join(),
      status_code: statusCode,
      limit: listingIds.length,
    });
    return total === 0;
  }

  private send(path: string, data: object, origin = bffUrl(this.appStateStore.locale)) {
    return NetworkService.post(path, { data }, json, origin);
  }

  private goOnWithout(listingIds: number[]) {
    this.removeMultipleFromList(listingIds);
    this.listingIssues.fetchAndUpdateListingIssues();
    const shown = this.getDataSource(false, false);
    const left = shown.filter(({ id }) => !listingIds.includes(id)).length;
    // The rest has moved up: the page with the first listing that is not shown yet.
    this.listingMultiSelectPage = Math.floor(left / pageSize) + 1;
    Object.assign(this.fetchInfo, { hasMoreData: true, page: this.listingMultiSelectPage });
    this.fetchListing({ fetchNew: false });
  }
}
