import { Newest } from '@core/lifecycle';
import type { AppState } from '@vd/domain/AppState';
import { featureStore } from '@vd/domain/featureStore';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import { initialPagination, type Pagination, readWatchlist, type Watchlist } from './Watchlist';
import { requireSuccess, WatchlistClient, type WatchlistReply } from './WatchlistClient';

interface WatchlistPage extends WatchlistReply<Watchlist[]> {
  pagination?: Pagination;
}

/** The watchlists of the agent. */
export class TrendwellService {
  /** Null while it is not known. */
  agentHasWatchlists: boolean | null = null;
  watchlistsData: Watchlist[] = [];
  paginationInfo = initialPagination;
  /** Of the question whether there are any watchlists. */
  fetchInfo = new Progress();
  watchlistsFetchInfo = new Progress();
  /** The list has changed elsewhere: it is read again when it next shows. */
  shouldRefresh = false;
  totalUnreadNotificationsCount = 0;

  private readonly client: WatchlistClient;
  private readonly checks = new Newest();
  private readonly fetches = new Newest();
  private readonly counts = new Newest();

  constructor(authStore: Auth, appStateStore: AppState) {
    this.client = new WatchlistClient(authStore, appStateStore);
    makeAutoObservable(
      this,
      { watchlistsData: observableRef, paginationInfo: observableRef },
      { autoBind: true },
    );
  }

  /** The first page is on its way, or will be at once. */
  get isLoading() {
    const { loading, loaded } = this.watchlistsFetchInfo;
    return loading || !loaded || this.fetchInfo.loading;
  }

  /** There is nothing to show, and that is not because there are no watchlists. */
  get hasFailed() {
    const { error } = this.watchlistsFetchInfo;
    return this.watchlistsData.length === 0 && !!(this.fetchInfo.error || error);
  }

  /** For a screen that comes into view. */
  async loadIfNeeded() {
    const { loading, loaded } = this.watchlistsFetchInfo;
    if (loading || (loaded && !this.shouldRefresh)) return;
    await Promise.all([
      this.agentHasWatchlists === null && this.checkAgentHasWatchlists(),
      this.fetchWatchlistsWithFilter(),
    ]);
  }

  /** Loads again what has failed. */
  async retry() {
    await Promise.all([
      this.fetchInfo.error && this.checkAgentHasWatchlists(),
      this.watchlistsFetchInfo.error && this.fetchWatchlistsWithFilter(),
    ]);
  }

  async checkAgentHasWatchlists() {
    await perform({
      task: 'checking agent has watchlists',
      fetches: this.checks,
      progress: this.fetchInfo,
      send: () => this.client.get<{ hasWatchlists: boolean }>('/watchlists/hasWatchlists'),
      show: ({ data }) => {
        this.agentHasWatchlists = data?.hasWatchlists ?? false;
      },
    });
  }

  /** Loads a page: the first one replaces the list, the others continue it. */
  async fetchWatchlistsWithFilter({ page = 1 } = {}) {
    const { pageSize } = initialPagination;
    await perform({
      task: 'fetching watchlists',
      fetches: this.fetches,
      progress: this.watchlistsFetchInfo,
      send: async () =>
        requireSuccess<WatchlistPage>(await this.client.get('/watchlists', { page, pageSize })),
      show: ({ data = [], pagination = initialPagination }) => {
        const shown = page === 1 ? [] : this.watchlistsData;
        const known = new Set(shown.map(({ watchlistId }) => watchlistId));
        this.watchlistsData = [
          ...shown,
          ...data.map(readWatchlist).filter(({ watchlistId }) => !known.has(watchlistId)),
        ];
        this.paginationInfo = pagination;
        this.shouldRefresh = false;
      },
    });
  }

  /** Does nothing while a page is on its way, and after the last one. */
  async loadMoreWatchlists() {
    const { hasNext, page } = this.paginationInfo;
    if (hasNext && !this.watchlistsFetchInfo.loading) {
      await this.fetchWatchlistsWithFilter({ page: page + 1 });
    }
  }

  async getUnreadNotificationsCount() {
    await perform({
      task: 'fetching the unread notifications count',
      fetches: this.counts,
      send: () => this.client.get<{ count: number }>('/watchlists/notifications/unreadCount'),
      show: ({ data }) => {
        this.totalUnreadNotificationsCount = data?.count ?? 0;
      },
    });
  }

  /** Whether another watchlist than this one bears a name, as far as they have been loaded. */
  isNameTaken(name: string, ownId?: string) {
    return this.watchlistsData.some(
      ({ watchlistId, watchlistName }) => watchlistId !== ownId && watchlistName === name,
    );
  }

  updateWatchlist(id: string, change: Partial<Watchlist>) {
    this.watchlistsData = this.watchlistsData.map((watchlist) =>
      watchlist.watchlistId === id ? { ...watchlist, ...change } : watchlist,
    );
  }

  removeWatchlist(id: string) {
    this.watchlistsData = this.watchlistsData.filter(({ watchlistId }) => watchlistId !== id);
    // The next page begins one watchlist earlier now.
    if (this.paginationInfo.hasNext) this.shouldRefresh = true;
  }

  /** What is still on its way belongs to the agent before. */
  clear() {
    for (const requests of [this.checks, this.fetches, this.counts]) requests.forget();
    this.agentHasWatchlists = null;
    this.watchlistsData = [];
    this.paginationInfo = initialPagination;
    this.fetchInfo = new Progress();
    this.watchlistsFetchInfo = new Progress();
    this.shouldRefresh = false;
    this.totalUnreadNotificationsCount = 0;
  }
}

export const trendwellServiceOf = featureStore(
  ({ auth, appState }) => new TrendwellService(auth, appState),
);
