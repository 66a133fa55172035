import { HttpAuthorizationProvider } from '@core/http';
import { lostLogins, refreshedTokens } from '@core/identity/tokenEvents';
import { injects } from '@core/injection';
import { AuthTokenRecord } from '@core/storage';
import { TokenRefreshRepository } from './TokenRefreshRepository';

export class IdentityAuthorizationProvider extends HttpAuthorizationProvider {
  constructor(
    private readonly record: AuthTokenRecord,
    private readonly repository: TokenRefreshRepository,
  ) {
    super();
  }

  getAccessToken() {
    return this.record.get()?.accessToken;
  }

  async onRefresh() {
    const stored = this.record.get();
    return stored && this.repository.refresh(stored.refreshToken);
  }

  onRefreshed(accessToken: string, refreshToken: string) {
    const tokens = { accessToken, refreshToken };
    this.record.set(tokens);
    refreshedTokens.next(tokens);
  }

  onInvalidate() {
    this.record.delete();
    lostLogins.next();
  }
}
injects(IdentityAuthorizationProvider, [AuthTokenRecord, TokenRefreshRepository]);
