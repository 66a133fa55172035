import { Newest } from '@core/lifecycle';
import { getCountryName } from '@vd/features/leads/model/countries';
import { agentVerifierUrl } from '@vd/shell/endpoints';
import { NetworkService } from '@vd/shell/network';
import type { AppState } from '@vd/state/AppState';
import type { Features } from '@vd/state/features/Features';
import { Progress, perform } from '@vd/state/requests';
import type { Auth } from '@vd/state/session';
import { makeAutoObservable, observableRef } from 'mobx';
import type { KycStatus } from './KycStatus';

/** What the verification service knows of an agent. */
export interface KycRecord {
  agentVerificationStatus?: KycStatus;
  /** How many more agents can be verified. */
  availableSlots?: number;
}

/** Whether the agent is who they say. */
export class AgentVerification {
  kycData?: KycRecord = undefined;
  fetchInfo = new Progress();
  private readonly fetches = new Newest();

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
    private readonly features: Features,
  ) {
    makeAutoObservable(this, { kycData: observableRef }, { autoBind: true });
  }

  async fetchAgentKyc() {
    if (!this.features.data['verified-agents-apps']) return;
    const data = { agentCountry: getCountryName(), deskoraId: this.authStore.agentId };
    await perform({
      task: 'fetching agent KYC',
      progress: this.fetchInfo,
      fetches: this.fetches,
      send: () =>
        NetworkService.get<{ data?: KycRecord }>(
          '/agent/kyc',
          { data },
          {},
          agentVerifierUrl(this.appStateStore.locale),
          '',
        ),
      show: ({ data: record }) => {
        this.kycData = record;
      },
    });
  }

  clear() {
    this.fetches.forget();
    this.kycData = undefined;
    this.fetchInfo = new Progress();
  }
}
