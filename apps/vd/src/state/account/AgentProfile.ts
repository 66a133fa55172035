import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { deviceStorage } from '@platform/storage';
import { Marketplaces } from '@vd/shell/constants/markets';
import { NO_INTERNET_ERROR } from '@vd/shell/constants/requests';
import { marketplaceBffApiUrl } from '@vd/shell/endpoints';
import { NetworkService } from '@vd/shell/network';
import { makeAutoObservable } from 'mobx';
import type { AppState } from '../AppState';
import { logOffline, Progress, perform } from '../requests';
import type { Auth } from '../session/Auth';

const task = 'fetching agent profile';

/** Whether the app leads the agent to the seller section of the public profile. */
export class AgentProfile {
  shouldShowSellerProfileSection = false;
  hasVisitedAgentProfileV2 = false;
  fetchInfo = new Progress();
  private readonly fetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async fetchAgentProfile() {
    const { locale } = this.appStateStore;
    const { agentId } = this.authStore;
    if (agentId) {
      const visited = await deviceStorage.getItem(
        `agent-profile-v2-entry-point-visited-${agentId}`,
      );
      this.hasVisitedAgentProfileV2 = visited === 'true';
    }
    await perform({
      task,
      progress: this.fetchInfo,
      fetches: this.fetches,
      send: () =>
        NetworkService.get<{ data?: { shouldShowSellerProfileSection?: boolean } }>(
          'bff/agent/agent-profile',
          { data: { locale, region: Config.COUNTRY, marketplace: Marketplaces.Vd } },
          {},
          marketplaceBffApiUrl(locale),
          '',
        ),
      show: ({ data }) => {
        this.shouldShowSellerProfileSection = data?.shouldShowSellerProfileSection ?? false;
      },
      fail: (failure) => {
        if (failure === NO_INTERNET_ERROR) logOffline(task);
      },
    });
  }

  clear() {
    this.shouldShowSellerProfileSection = false;
    this.hasVisitedAgentProfileV2 = false;
    this.fetchInfo = new Progress();
  }
}
