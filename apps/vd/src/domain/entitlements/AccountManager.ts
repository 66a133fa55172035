import { Config } from '@core/env';
import { pathOf } from '@core/http';
import { selfServeUrl } from '@vd/base/endpoints/urls';
import { statusOf } from '@vd/base/network/failures';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import type { Auth } from '@vd/domain/session/Auth';

/** Whom the agent turns to for a package, asked for once. */
export class AccountManager {
  cachedAccountManagerDetails: object | null = null;

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
  ) {}

  /** Null for an agent who has no account manager. */
  async fetchAccountManagerDetails() {
    if (this.cachedAccountManagerDetails) return this.cachedAccountManagerDetails;
    const session = this.authStore.data;
    try {
      const details = await NetworkService.get<object>(
        pathOf`/account-manager/${session?.user.umstid ?? ''}`,
        { data: { businessEntity: 'vd', country: Config.COUNTRY, renewal: false } },
        { headers: { 'Content-Type': 'application/json' } },
        selfServeUrl(this.appStateStore.locale),
        'v1',
      );
      if (this.authStore.data?.user.umstid === session?.user.umstid)
        this.cachedAccountManagerDetails = details;
      return details;
    } catch (failure) {
      if (statusOf(failure) === 404) return null;
      throw failure;
    }
  }

  getCachedAccountManagerDetails() {
    return this.cachedAccountManagerDetails;
  }

  clear() {
    this.cachedAccountManagerDetails = null;
  }
}
