import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { bffUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';
import {
  type AdCredits,
  type Amount,
  adWalletOf,
  type CrestCredits,
  crestWalletOf,
  type Wallet,
} from './wallets';

/** What the agent can spend. */
export class BalanceCredit {
  /** Ad credits. */
  data = 0;
  ad: Wallet | undefined = undefined;
  crest: Wallet | undefined = undefined;
  readonly fetchInfo = new Progress();
  readonly creditsInfoFetchInfo = new Progress({ loading: true });
  private readonly balanceFetches = new Newest();
  private readonly walletFetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, { ad: observableRef, crest: observableRef }, { autoBind: true });
    forgetWithAgent(this, 'data');
  }

  async getAvailableCredit() {
    await perform({
      task: 'fetching availableCredit',
      progress: this.fetchInfo,
      fetches: this.balanceFetches,
      send: () => this.get<{ balanceCredit?: Amount }>('/agent/getAvailableCredit'),
      show: ({ balanceCredit }) => {
        this.data = Number(balanceCredit) || 0;
        // Not everywhere is the wallet read again after a purchase.
        if (this.ad) this.ad = { ...this.ad, amount: this.data };
      },
    });
  }

  async fetchCreditInfo() {
    const { agentId } = this.authStore;
    const isBalanceKept = this.balanceFetches.follow();
    await perform({
      task: 'fetchCreditInfo',
      progress: this.creditsInfoFetchInfo,
      fetches: this.walletFetches,
      send: () =>
        Promise.all([
          this.get<AdCredits | undefined>('/agent/credit-info'),
          this.get<CrestCredits | undefined>('/agent/getCrestCreditBalance', {
            agentId,
            includeActiveRecord: true,
          }),
        ]),
      show: ([ad, crest]) => {
        if (ad) {
          // What was bought elsewhere can be spent at once. A balance that was asked for since knows better.
          const isOutdated = !isBalanceKept() && this.fetchInfo.success;
          if (ad.totalCredits !== undefined && !isOutdated) this.data = Number(ad.totalCredits);
          this.ad = { ...adWalletOf(ad), ...(isOutdated && { amount: this.data }) };
        }
        if (crest) this.crest = crestWalletOf(crest);
      },
    });
  }

  clear() {
    this.ad = undefined;
    this.crest = undefined;
  }

  private async get<Reply>(path: string, query: object = {}) {
    const data = { ...query, region: Config.COUNTRY };
    const origin = bffUrl(this.appStateStore.locale);
    return NetworkService.get<Reply>(path, { data }, {}, origin);
  }
}
