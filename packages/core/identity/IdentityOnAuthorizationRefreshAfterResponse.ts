import {
  HttpAuthorizationProvider,
  type HttpRequest,
  OnAuthorizationRefreshAfterResponse,
} from '@core/http';
import { injects } from '@core/injection';
import { AuthTokenRecord } from '@core/storage';

export class IdentityOnAuthorizationRefreshAfterResponse extends OnAuthorizationRefreshAfterResponse {
  private refreshing?: Promise<void>;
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
    if (this.provider.getAccessToken() === refused) {
      this.refreshing ??= this.refresh(refused).finally(() => {
        this.refreshing = undefined;
      });
      await this.refreshing;
    }
    return this.provider.getAccessToken() !== undefined && this.tokens.has(refused);
  }

  private async refresh(refused: string) {
    const tokens = await this.provider.onRefresh();
    // Meanwhile the agent may have logged out, or the shell may have obtained new tokens itself.
    if (this.provider.getAccessToken() !== refused) return;
    if (tokens) this.provider.onRefreshed(tokens.accessToken, tokens.refreshToken);
    else this.provider.onInvalidate();
  }
}
injects(IdentityOnAuthorizationRefreshAfterResponse, [HttpAuthorizationProvider, AuthTokenRecord]);
