import type { AppState } from '@vd/domain/AppState';
import { featureStore } from '@vd/domain/featureStore';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { type TrendwellService, trendwellServiceOf } from '@vd/domain/watchlists/TrendwellService';
import { requireSuccess, WatchlistClient } from '@vd/domain/watchlists/WatchlistClient';
import { makeAutoObservable } from 'mobx';

/** How the agent hears of all watchlists together. */
export class AlertSettings {
  /** A summary comes every day. */
  summarySettings = false;
  /** The service has told how it stands. */
  isKnown = false;
  settingsFetchInfo = new Progress();
  notificationFetchInfo = new Progress();

  private readonly client: WatchlistClient;

  constructor(
    authStore: Auth,
    appStateStore: AppState,
    private readonly watchlists: TrendwellService,
  ) {
    this.client = new WatchlistClient(authStore, appStateStore);
    makeAutoObservable<this, 'watchlists'>(this, { watchlists: false }, { autoBind: true });
  }

  async getSummarySettings() {
    await perform({
      task: 'fetching summary settings',
      progress: this.settingsFetchInfo,
      send: async () =>
        requireSuccess(await this.client.get<{ isEnabled: boolean }>('/summary/settings')),
      show: ({ data }) => {
        this.summarySettings = !!data?.isEnabled;
        this.isKnown = true;
      },
    });
  }

  /** Turns the summary on or off. Resolves with whether it is done. */
  async updateSummarySettings() {
    if (this.settingsFetchInfo.loading) return false;
    const isEnabled = !this.summarySettings;
    return perform({
      task: 'updating summary settings',
      progress: this.settingsFetchInfo,
      send: async () =>
        requireSuccess(await this.client.send('patch', '/summary/settings', { isEnabled })),
      show: () => {
        this.summarySettings = isEnabled;
      },
    });
  }

  /** Ends the push alerts of all watchlists. Resolves with whether it is done. */
  async disableNotifications() {
    if (this.notificationFetchInfo.loading) return false;
    return perform({
      task: 'disabling notifications',
      progress: this.notificationFetchInfo,
      send: async () =>
        requireSuccess(await this.client.send('patch', '/watchlists/notifications/disable')),
      show: () => {
        this.watchlists.shouldRefresh = true;
      },
    });
  }

  clear() {
    this.summarySettings = false;
    this.isKnown = false;
    this.settingsFetchInfo = new Progress();
    this.notificationFetchInfo = new Progress();
  }
}

export const alertSettingsOf = featureStore(
  (app) => new AlertSettings(app.auth, app.appState, trendwellServiceOf(app)),
);
