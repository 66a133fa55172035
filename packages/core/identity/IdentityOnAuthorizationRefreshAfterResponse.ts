import {
  HttpAuthorizationProvider,
  type HttpRequest,
  OnAuthorizationRefreshAfterResponse,
} from '@core/http';
import { injects } from '@core/injection';
import { AuthTokenRecord } from '@core/storage';
import { firstValueFrom, merge, skip, timer } from 'rxjs';

/** In milliseconds. */
const patience = 2_000;

export class IdentityOnAuthorizationRefreshAfterResponse extends OnAuthorizationRefreshAfterResponse {
  private refreshing?: Promise<void>;
  /** Every access token since the login. A request with another one is of an agent who has left. */
  private readonly tokens = new Set<string>();

  constructor(
    private readonly provider: HttpAuthorizationProvider,
    private readonly record: AuthTokenRecord,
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
    const isCurrent = () => this.provider.getAccessToken() === refused;
    const tokens = await this.provider.onRefresh();
    // A refresh token works once: if the shell has used it up, new ones are on their way.
    if (!tokens && isCurrent()) {
      await firstValueFrom(merge(this.record.observe().pipe(skip(1)), timer(patience)));
    }
    // The agent may have logged out, too.
    if (!isCurrent()) return;
    if (tokens) this.provider.onRefreshed(tokens.accessToken, tokens.refreshToken);
    else this.provider.onInvalidate();
  }
}
injects(IdentityOnAuthorizationRefreshAfterResponse, [HttpAuthorizationProvider, AuthTokenRecord]);
