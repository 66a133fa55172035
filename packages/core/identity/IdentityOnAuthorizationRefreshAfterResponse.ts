import {
  HttpAuthorizationProvider,
  type HttpRequest,
  OnAuthorizationRefreshAfterResponse,
} from '@core/http';
import { refreshes } from '@core/identity/tokenEvents';
import { injects } from '@core/injection';

export class IdentityOnAuthorizationRefreshAfterResponse extends OnAuthorizationRefreshAfterResponse {
  /** The refresh of this moment, for all requests whose token was refused. */
  private running?: { refused: string; end: Promise<void> };

  constructor(private readonly provider: HttpAuthorizationProvider) {
    super();
  }

  async afterResponse({ headers }: Pick<HttpRequest, 'headers'>) {
    const refused = headers.Authorization?.replace('Bearer ', '');
    if (!refused) return false;
    if (this.running?.refused !== refused) {
      const end = refreshes
        .run(() => this.refresh(refused))
        .finally(() => {
          this.running = undefined;
        });
      this.running = { refused, end };
    }
    await this.running.end;

    const isRenewed = () => ![undefined, refused].includes(this.provider.getAccessToken());
    // A shell that has heard of the loss may be asking for new tokens itself.
    if (!isRenewed()) await refreshes.run(async () => {});
    return isRenewed();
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
