import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { Countries } from '@vd/base/constants/markets';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { NET_INFO } from '@vd/base/navigation/routes';
import { NetworkService } from '@vd/base/network/NetworkService';
import { isServiceOutage } from '@vd/base/utilities/serviceOutage';
import type { AppState } from '@vd/domain/AppState';
import type { BalanceCredit } from '@vd/domain/account/BalanceCredit';
import type { Netinfo } from '@vd/domain/network/Netinfo';
import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { compareStructural, makeAutoObservable, observableRef } from 'mobx';
import { type DashboardData, defaultDashboard, withBanner } from './withBanner';

const isEmpty = (data?: object) => Object.keys(data ?? {}).length === 0;

/** What the home screen shows. */
export class Dashboard {
  data = defaultDashboard;
  /** The widgets that the agent has put away. */
  ignoreWidget: string[] = [];
  isDashboardMounted = false;
  fetchStatus = new Progress({ loading: true });
  /** A fetch replaces what is shown. */
  isRefreshing = false;
  private readonly fetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly netinfo: Netinfo,
    private readonly balanceCredit: BalanceCredit,
    private readonly appStateStore: AppState,
    private readonly updateListingOptions: () => void,
  ) {
    makeAutoObservable(
      this,
      { data: observableRef, ignoreWidget: observableRef },
      { autoBind: true },
    );
    forgetWithAgent(this, 'ignoreWidget');
  }

  get showPlaceholder() {
    return this.fetchStatus.loading;
  }

  onDismissWidget(id: string) {
    this.ignoreWidget = [...new Set([...this.ignoreWidget, id])];
  }

  /** `leadsToNetInfo`: an outage opens the screen that offers to try again. */
  async fetchDashboard(isRefresh?: boolean, leadsToNetInfo = false) {
    const { locale } = this.appStateStore;
    if (isRefresh || isEmpty(this.data)) this.isRefreshing = true;
    await perform({
      task: 'fetching dashboard',
      fetches: this.fetches,
      progress: {
        begin() {},
        end: (failure) => {
          this.fetchStatus.end(failure);
          this.isRefreshing = false;
        },
      },
      send: () =>
        NetworkService.get<DashboardData | undefined>('/dashboard', {
          data: { locale, region: Config.COUNTRY, agentId: this.authStore.agentId },
        }),
      show: (reply) => {
        const next = reply && !isEmpty(reply) ? withBanner(reply) : defaultDashboard;
        if (!compareStructural(next, this.data)) this.data = next;
      },
      fail: (failure) => {
        this.data = defaultDashboard;
        if (leadsToNetInfo && isServiceOutage(failure)) {
          NavigationService.navigate(NET_INFO, { onTryAgain: this.tryAgain });
        }
      },
    });
  }

  clear() {
    this.data = {};
    this.fetchStatus = new Progress({ loading: true });
  }

  private tryAgain() {
    this.updateListingOptions();
    this.balanceCredit.getAvailableCredit();
    if (Config.COUNTRY === Countries.Sg) this.balanceCredit.fetchCreditInfo();
    this.netinfo.retry();
    this.fetchDashboard(true);
  }
}
