import { Config } from '@core/env';
import { agentRealtimeNotificationsUrl } from '@vd/base/endpoints/urls';
import { RequestFailure } from '@vd/base/network/failures';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import type { Auth } from '@vd/domain/session/Auth';
import { PLATFORM_SOURCE } from './notificationCodes';

export interface WatchlistReply<Data = unknown> {
  isSuccess?: boolean;
  data?: Data;
}

/** The service may refuse with an ordinary reply. */
export function requireSuccess<Reply extends WatchlistReply>(reply: Reply) {
  if (!reply.isSuccess) {
    throw new RequestFailure('The service has refused.', { status: 200, data: reply });
  }
  return reply;
}

const headers = { 'Content-Type': 'application/json', 'platform-source': PLATFORM_SOURCE };

type Change = 'post' | 'patch' | 'del';

/** Asks the watchlist service in the agent's name. */
export class WatchlistClient {
  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {}

  get agent() {
    const { agentId } = this.authStore;
    return { agentId, locale: this.appStateStore.locale, region: Config.COUNTRY };
  }

  get<Data>(path: string, query: object = {}) {
    return NetworkService.get<WatchlistReply<Data>>(
      path,
      { data: { ...this.agent, ...query } },
      {},
      this.origin,
    );
  }

  /** The address says who asks. */
  send<Reply extends WatchlistReply>(
    change: Change,
    path: string,
    body: object = {},
    query: Record<string, string> = {},
  ) {
    const { agentId, locale, region } = this.agent;
    const asked = new URLSearchParams({ agentId: String(agentId), locale, region, ...query });
    return NetworkService[change]<Reply>(
      `${path}?${asked}`,
      change === 'del' ? {} : { data: body },
      { headers },
      this.origin,
    );
  }

  private get origin() {
    return agentRealtimeNotificationsUrl(this.appStateStore.locale);
  }
}
