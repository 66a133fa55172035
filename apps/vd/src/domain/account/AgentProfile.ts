import { Config } from '@core/env';
import { Newest } from '@core/lifecycle';
import { deviceStorage } from '@platform/storage';
import { Marketplaces } from '@vd/base/constants/markets';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { marketplaceBffApiUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import { logOffline } from '@vd/domain/requests/logOffline';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable } from 'mobx';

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
