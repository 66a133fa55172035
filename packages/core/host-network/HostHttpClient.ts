import {
  HttpAuthenticationClient,
  HttpClient,
  HttpFailure,
  type HttpRequest,
  OnAuthorizationBeforeRequest,
  OnAuthorizationRefreshAfterResponse,
  UnauthorizedFailure,
} from '@core/http';
import { injects } from '@core/injection';
import { AgentScope } from '@core/lifecycle';

/** Sends requests in the name of the signed-in agent. */
export class HostHttpClient extends HttpClient {
  constructor(
    private readonly client: HttpAuthenticationClient,
    private readonly authorization: OnAuthorizationBeforeRequest,
    private readonly refresh: OnAuthorizationRefreshAfterResponse,
  ) {
    super();
  }

  async send(request: HttpRequest) {
    if (request.context?.unauthenticated) return this.client.send(request);
    const isSameAgent = AgentScope.watch();
    const response = await this.sendAuthorized(request).catch(async (failure) => {
      if (!(failure instanceof HttpFailure) || failure.response.status !== 401) throw failure;
      const isRenewed = await this.refresh.afterResponse(request);
      if (!isRenewed || !isSameAgent()) throw new UnauthorizedFailure();
      return this.sendAuthorized(request);
    });
    // Nobody may keep it any more: it would be shown to the next agent.
    if (!isSameAgent()) throw new UnauthorizedFailure();
    return response;
  }

  private sendAuthorized(request: HttpRequest) {
    this.authorization.beforeRequest(request);
    return this.client.send(request);
  }
}
injects(HostHttpClient, [
  HttpAuthenticationClient,
  OnAuthorizationBeforeRequest,
  OnAuthorizationRefreshAfterResponse,
]);
