import {
  HttpAuthorizationProvider,
  type HttpRequest,
  OnAuthorizationRefreshAfterResponse,
} from '@core/http';
import { injects } from '@core/injection';
import { AuthTokenRecord } from '@core/storage';
import { refreshes } from './refreshes';

export class IdentityOnAuthorizationRefreshAfterResponse extends OnAuthorizationRefreshAfterResponse {
  /** Every access token since the login. A request with another one is of an agent who has left. */
  private readonly tokens = new Set<string>();

  constructor(
    private readonly provider: HttpAuthorizationProvider,
    record: AuthTokenRecord,
  ) {
    super();
    record.observe().subscribe((stored) => {
      if (stored) this.tokens.add(stored.accessToken);
      else this.tokens.clear();
    });
  }

  async afterResponse({ headers }: HttpRequest) {
    const refused = headers.Authorization?.replace('Bearer ', '');
    if (!refused || !this.tokens.has(refused)) return false;
    await refreshes.run(() => this.refresh(refused));
    return this.provider.getAccessToken() !== undefined && this.tokens.has(refused);
  }

  private async refresh(refused: string) {
    const isCurrent = () => this.provider.getAccessToken() === refused;
    if (!isCurrent()) return;
    const tokens = await this.provider.onRefresh();
    // The agent may have logged out.
    if (!isCurrent()) return;
    if (tokens) this.provider.onRefreshed(tokens.accessToken, tokens.refreshToken);
    else this.provider.onInvalidate();
  }
}
injects(IdentityOnAuthorizationRefreshAfterResponse, [HttpAuthorizationProvider, AuthTokenRecord]);
