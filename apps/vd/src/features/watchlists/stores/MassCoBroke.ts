import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { leadManagementUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { featureStore } from '@vd/domain/featureStore';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import {
  type CreatedLead,
  prepareEnquiryBotTemplate,
  prepareGenerateListingLeadsPayload,
  senderOf,
} from '../model/coBrokeLeads';
import type { ShownNotification } from '../model/WatchlistNotification';
import { requireSuccess, WatchlistClient, type WatchlistReply } from './WatchlistClient';
import {
  type WatchlistNotificationsService,
  watchlistNotificationServiceOf,
} from './WatchlistNotificationsService';

const limit = 20;

/** One enquiry to the agents of several listings of a watchlist. */
export class MassCoBroke {
  /** The agent is choosing listings. */
  isActive = false;
  /** In the order of choosing. They stay chosen when the list shows others. */
  selected: readonly ShownNotification[] = [];
  /** The last enquiry has not been sent. */
  hasFailed = false;
  progress = new Progress();

  /** Their agents have been written to, though the date is not noted yet: no further try does it again. */
  private written = new Set<number>();
  private readonly client: WatchlistClient;
  private readonly sends = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
    private readonly notifications: WatchlistNotificationsService,
  ) {
    this.client = new WatchlistClient(authStore, appStateStore);
    makeAutoObservable<this, 'notifications' | 'written'>(
      this,
      { notifications: false, written: false, selected: observableRef },
      { autoBind: true },
    );
  }

  get selectedListingIds() {
    return this.selected.map(({ listingDetails }) => listingDetails.listingId);
  }

  /** Begins with nothing chosen, or ends. */
  setActive(isActive: boolean) {
    this.isActive = isActive;
    this.selected = [];
    this.hasFailed = false;
  }

  /** Tells whether there was room for one more listing. */
  toggle(notification: ShownNotification) {
    const { listingId } = notification.listingDetails;
    const others = this.selected.filter((one) => one.listingDetails.listingId !== listingId);
    const isSelected = others.length < this.selected.length;
    if (!isSelected && others.length === limit) return false;
    this.selected = isSelected ? others : [...others, notification];
    return true;
  }

  dismissFailure() {
    this.hasFailed = false;
  }

  /**
   * Creates the leads, has their agents written to, and notes the date: each step needs the one
   * before. Resolves with whether all went well.
   */
  async send() {
    if (this.progress.loading || this.selected.length === 0) return false;
    const { selected, written } = this;
    const { watchlistId } = this.notifications;
    this.hasFailed = false;
    return perform({
      task: 'completing mass cobroke',
      fetches: this.sends,
      progress: this.progress,
      send: async () => {
        const others = selected.filter((one) => !written.has(one.listingDetails.listingId));
        if (others.length > 0) await this.write(others, watchlistId);
        for (const { listingDetails } of others) written.add(listingDetails.listingId);
        await this.notifications.updateCobrokeEnquiryDate(watchlistId, [...written]);
      },
      show: () => {
        this.written = new Set();
        this.setActive(false);
      },
      fail: () => {
        this.hasFailed = true;
      },
    });
  }

  /** What is still on its way ends by itself, and changes nothing that is chosen later. */
  clear() {
    this.sends.forget();
    this.written = new Set();
    this.setActive(false);
    this.progress = new Progress();
  }

  private async write(notifications: readonly ShownNotification[], watchlistId: string) {
    const sender = senderOf(this.authStore.data?.user, this.appStateStore.locale);
    const leads = await this.createBulkLeads(
      prepareGenerateListingLeadsPayload(notifications, sender),
    );
    requireSuccess(
      await this.client.send(
        'post',
        '/notification/trendwell/notify/whatsapp',
        prepareEnquiryBotTemplate(leads, notifications, watchlistId, sender),
      ),
    );
  }

  private async createBulkLeads(leads: object[]) {
    const { locale } = this.appStateStore;
    const query = new URLSearchParams({ region: Config.COUNTRY, locale });
    const reply = await NetworkService.post<WatchlistReply<CreatedLead[]>>(
      `/lead-management/leads/multiple?${query}`,
      { data: { leads } },
      { headers: { 'Content-Type': 'application/json' } },
      leadManagementUrl(locale),
      'v2',
    );
    return requireSuccess(reply).data ?? [];
  }
}

export const massCoBrokeOf = featureStore(
  (app) => new MassCoBroke(app.auth, app.appState, watchlistNotificationServiceOf(app)),
);
