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
    this.authorization.beforeRequest(request);
    try {
      return await this.client.send(request);
    } catch (failure) {
      if (!(failure instanceof HttpFailure) || failure.response.status !== 401) throw failure;
      if (!(await this.refresh.afterResponse(request))) throw new UnauthorizedFailure();
      this.authorization.beforeRequest(request);
      return this.client.send(request);
    }
  }
}
injects(HostHttpClient, [
  HttpAuthenticationClient,
  OnAuthorizationBeforeRequest,
  OnAuthorizationRefreshAfterResponse,
]);
