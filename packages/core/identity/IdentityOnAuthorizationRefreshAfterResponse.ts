import {
  HttpAuthorizationProvider,
  type HttpRequest,
  OnAuthorizationRefreshAfterResponse,
} from '@core/http';
import { refreshes } from '@core/identity/tokenEvents';
import { injects } from '@core/injection';

export class IdentityOnAuthorizationRefreshAfterResponse extends OnAuthorizationRefreshAfterResponse {
  constructor(private readonly provider: HttpAuthorizationProvider) {
    super();
  }

  async afterResponse({ headers }: Pick<HttpRequest, 'headers'>) {
    const refused = headers.Authorization?.replace('Bearer ', '');
    if (!refused) return false;
    await refreshes.run(() => this.refresh(refused));
    return this.provider.getAccessToken() !== undefined;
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
injects(IdentityOnAuthorizationRefreshAfterResponse, [HttpAuthorizationProvider]);
