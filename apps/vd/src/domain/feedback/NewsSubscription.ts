import { Config } from '@core/env';
import { bffUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';

type Frequency = 'DAILY' | 'WEEKLY' | 'NEVER';

/** Which e-mails the agent gets. */
export interface Preferences {
  promotionalPartnerNews: 0 | 1;
  marketNews: Frequency;
  newProjectsAndLaunches: Exclude<Frequency, 'DAILY'>;
  agentWeeklySummary: 0 | 1;
}

interface Reply {
  success?: boolean;
  result?: Preferences;
  error_message?: string;
}

interface Result {
  loading: boolean;
  loaded: boolean;
  success: boolean;
  subscriptions?: Preferences;
}

type Callback = () => void;

const path = '/communication-preferences-new';
const form = { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } };

/** The agent's e-mail preferences. */
export class NewsSubscription {
  result: Result = { loading: false, loaded: false, success: false };

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, { result: observableRef }, { autoBind: true });
    forgetWithAgent(this, 'result');
  }

  async getSubscripion(onSuccess?: Callback) {
    this.result = { loading: true, loaded: false, success: false };
    const isDone = await perform({
      task: 'getting subscription',
      send: async () => {
        const url = bffUrl(this.appStateStore.locale);
        const stored = await NetworkService.get<Reply>(path, { data: this.agent }, form, url);
        const isMissing = !stored.success && stored.error_message === 'No record found';
        return isMissing ? this.createPreferences() : stored;
      },
      show: this.show,
      fail: () => this.show({}),
    });
    if (isDone) onSuccess?.();
  }

  createPreferences() {
    const url = bffUrl(this.appStateStore.locale);
    return NetworkService.post<Reply>(path, { data: this.agent }, form, url);
  }

  updatePromotionalPartnerNews(isOn: boolean, onSuccess?: Callback, onFailure?: Callback) {
    this.putRequest({ promotionalPartnerNews: isOn ? 1 : 0 }, onSuccess, onFailure);
  }

  updateDailyMarketNews(isOn: boolean, onSuccess?: Callback, onFailure?: Callback) {
    this.putRequest({ marketNews: isOn ? 'DAILY' : 'NEVER' }, onSuccess, onFailure);
  }

  updateWeeklyMarketNews(isOn: boolean, onSuccess?: Callback, onFailure?: Callback) {
    this.putRequest({ marketNews: isOn ? 'WEEKLY' : 'NEVER' }, onSuccess, onFailure);
  }

  updateNewProjectsAndLaunches(isOn: boolean, onSuccess?: Callback, onFailure?: Callback) {
    this.putRequest({ newProjectsAndLaunches: isOn ? 'WEEKLY' : 'NEVER' }, onSuccess, onFailure);
  }

  updateWeeklySummary(isOn: boolean, onSuccess?: Callback, onFailure?: Callback) {
    this.putRequest({ agentWeeklySummary: isOn ? 1 : 0 }, onSuccess, onFailure);
  }

  async putRequest(changes: Partial<Preferences>, onSuccess?: Callback, onFailure?: Callback) {
    await perform({
      task: 'updating news subscription',
      send: () =>
        NetworkService.put<Reply>(
          `${path}?region=${Config.COUNTRY}`,
          { data: { ...changes, ...this.agent } },
          form,
          bffUrl(),
        ),
      show: (reply) => {
        if (reply.success) this.show(reply);
        (reply.success ? onSuccess : onFailure)?.();
      },
      fail: () => onFailure?.(),
    });
  }

  private get agent() {
    return { email: this.authStore.data?.user.email, region: Config.COUNTRY };
  }

  private show({ success = false, result }: Reply) {
    this.result = { loading: false, loaded: true, success, subscriptions: result };
  }
}
