import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { Newest } from '@core/lifecycle';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { listingSearchUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { featureStore } from '@vd/domain/featureStore';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import { performOnce } from '@vd/domain/requests/performOnce';
import type { Auth } from '@vd/domain/session/Auth';
import type { SearchParams } from '@vd/domain/watchlists/SearchParams';
import {
  type NotificationFlags,
  readWatchlist,
  type Watchlist,
} from '@vd/domain/watchlists/Watchlist';
import {
  requireSuccess,
  WatchlistClient,
  type WatchlistReply,
} from '@vd/domain/watchlists/WatchlistClient';
import { makeAutoObservable, observableRef, runInAction } from 'mobx';

/** The steps of the flow. */
export const CreateWatchlistScreens = { Filter: 'FILTER', Name: 'NAME' } as const;
type Step = ValueOf<typeof CreateWatchlistScreens>;

const progress: Record<Step, number> = { FILTER: 25, NAME: 75 };

interface Metadata {
  selectionCriteriaText: string;
  watchlistName: string;
}

interface DisplayTexts {
  /** What the form shows for the chosen place and the chosen agent. */
  location?: string;
  agent?: string;
}

interface Created extends WatchlistReply<{ watchlistId: string }> {
  notifyOn?: NotificationFlags;
}

const noNotifications: NotificationFlags = { listingAddition: false, listingPriceChange: false };

/** A watchlist on its way from the criteria to its notifications. */
export class CreateWatchlistService {
  currentScreen: Step = CreateWatchlistScreens.Filter;
  watchlistName = '';
  watchlistNameError: string | null = null;
  /** Of the watchlist once it has been created. */
  watchlistId = '';
  notifyOn = noNotifications;
  /** The criteria as an agent reads them. */
  selectionCriteriaText = '';
  /** On the portal, when they were last counted. */
  numberOfListingsFound = 0;
  fetchInfo = new Progress();
  listingsFetchInfo = new Progress();

  /** The agent has typed the name: no proposal takes its place. */
  isNameTyped = false;
  private readonly client: WatchlistClient;
  private readonly counts = new Newest();
  private readonly steps = new Newest();

  constructor(
    authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    this.client = new WatchlistClient(authStore, appStateStore);
    makeAutoObservable(this, { notifyOn: observableRef }, { autoBind: true });
  }

  get progressPercentage() {
    return progress[this.currentScreen];
  }

  /** For the present criteria; nothing before they have been counted. */
  get listingsFound() {
    return this.listingsFetchInfo.success ? this.numberOfListingsFound : undefined;
  }

  setCurrentScreen(step: Step) {
    this.currentScreen = step;
  }

  setWatchlistName(name: string) {
    this.watchlistNameError = null;
    this.watchlistName = name;
    this.isNameTyped = name !== '';
  }

  forgetCount() {
    this.counts.forget();
    this.listingsFetchInfo = new Progress();
  }

  async getListingsCount(params: SearchParams) {
    const { locale } = this.appStateStore;
    await perform({
      task: 'fetching listings',
      fetches: this.counts,
      progress: this.listingsFetchInfo,
      send: () =>
        NetworkService.get<{ listings_count?: number }>(
          '/listings/count',
          { data: { locale, region: Config.COUNTRY, ...params } },
          {},
          listingSearchUrl(locale),
          'v5',
        ),
      show: (reply) => {
        this.numberOfListingsFound = reply.listings_count ?? 0;
      },
    });
  }

  /** Resolves with whether no watchlist has these criteria yet; with nothing when that stays open. */
  async checkDuplicateSelectionCriteria(criteria: SearchParams) {
    let isNew: boolean | undefined;
    await perform({
      task: 'checking watchlist criteria',
      fetches: this.steps,
      progress: this.fetchInfo,
      send: () => this.client.send('post', '/watchlists/exist', criteria),
      show: ({ isSuccess }) => {
        isNew = !!isSuccess;
      },
    });
    return isNew;
  }

  /** Asks for a name and a readable text of the criteria. Resolves with whether they came. */
  getMetadata(criteria: SearchParams, displayTexts: DisplayTexts) {
    return perform({
      task: 'fetching selection criteria text and watchlist name',
      fetches: this.steps,
      progress: this.fetchInfo,
      send: async () =>
        requireSuccess<WatchlistReply<Metadata>>(
          await this.client.send('post', '/watchlists/getMetaData', {
            ...criteria,
            displayTexts,
          }),
        ),
      show: ({ data }) => {
        this.selectionCriteriaText = data?.selectionCriteriaText ?? '';
        if (this.isNameTyped) return;
        this.watchlistNameError = null;
        this.watchlistName = data?.watchlistName ?? '';
      },
    });
  }

  /**
   * Resolves with how it has ended. One at a time: a second press does nothing, and resolves with
   * nothing.
   */
  async createWatchlist(selectionCriteria: SearchParams, locationDisplayText?: string) {
    if (this.fetchInfo.loading) return undefined;
    const { watchlistName, selectionCriteriaText } = this;
    const isShown = this.steps.begin();
    this.fetchInfo.begin();
    let created: Pick<Watchlist, 'watchlistId' | 'notifyOn'> | undefined;
    const end = await performOnce({
      task: 'creating watchlist',
      send: async () => {
        const { data, notifyOn } = requireSuccess<Created>(
          await this.client.send('post', '/watchlists', {
            selectionCriteria,
            watchlistName,
            selectionCriteriaText,
            locationDisplayText,
          }),
        );
        created = { watchlistId: `${data?.watchlistId ?? ''}`, notifyOn };
      },
      wasDone: async () => {
        const { data = [] } = requireSuccess(
          await this.client.get<Watchlist[]>('/watchlists', { page: 1, pageSize: 20 }),
        );
        // An older one may have the same name, but none has the same criteria.
        created = data
          .map(readWatchlist)
          .find(
            (one) =>
              one.watchlistName === watchlistName &&
              (one.selectionCriteriaText ?? '') === selectionCriteriaText,
          );
        return !!created;
      },
    });
    runInAction(() => {
      if (!isShown()) return;
      this.fetchInfo.end(end?.outcome === 'done' ? undefined : end?.failure);
      if (!created) return;
      this.watchlistId = created.watchlistId;
      this.notifyOn = created.notifyOn ?? noNotifications;
    });
    return end;
  }

  /** Resolves with whether the service knows now what to tell the agent of. */
  updateWatchlistNotifications(watchlistId: string, notifyOn: NotificationFlags) {
    return perform({
      task: 'updating watchlist notifications',
      progress: this.fetchInfo,
      send: async () =>
        requireSuccess(
          await this.client.send('patch', pathOf`/watchlists/${watchlistId}`, { notifyOn }),
        ),
    });
  }

  /** What is still on its way belongs to the watchlist before. */
  clear() {
    this.forgetCount();
    this.steps.forget();
    this.currentScreen = CreateWatchlistScreens.Filter;
    this.setWatchlistName('');
    this.watchlistId = '';
    this.notifyOn = noNotifications;
    this.selectionCriteriaText = '';
    this.numberOfListingsFound = 0;
    this.fetchInfo = new Progress();
  }
}

export const createWatchlistServiceOf = featureStore(
  ({ auth, appState }) => new CreateWatchlistService(auth, appState),
);
