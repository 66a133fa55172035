import { Config } from '@core/env';
import { leadManagementUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import type { Auth } from '@vd/domain/session/Auth';

export interface LeadReply<Data = unknown> {
  isSuccess?: boolean;
  data?: Data;
}

/** A service may refuse with an ordinary reply: that is a failure like any other. */
export function dataOf<Data>({ isSuccess, data }: LeadReply<Data>) {
  if (!isSuccess || data === undefined) throw new Error('The service has refused.');
  return data;
}

interface Agent {
  region: string;
  agentId?: number;
  locale: string;
}

/** Asks the lead-management service in the agent's name. */
export class LeadManagementClient {
  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {}

  get agent() {
    const { locale } = this.appStateStore;
    return { locale, region: Config.COUNTRY, agentId: this.authStore.agentId };
  }

  get<Reply>(path: string, data: object, version = 'v2') {
    return NetworkService.get<Reply>(path, { data }, {}, this.origin, version);
  }

  /** The address says who asks. */
  post<Data>(path: string, data: object, { region, agentId, locale }: Agent = this.agent) {
    const agent = agentId === undefined ? '' : `&agentId=${agentId}`;
    return NetworkService.post<LeadReply<Data>>(
      `${path}?region=${region}${agent}&locale=${locale}`,
      { data },
      { headers: { 'Content-Type': 'application/json' } },
      this.origin,
      'v2',
    );
  }

  private get origin() {
    return leadManagementUrl(this.appStateStore.locale);
  }
}
