import type { HttpRequest, HttpResponse } from './HttpRequest';

/** The way by which the requests of every API travel. Rejects with one of the four failures. */
export abstract class HttpClient {
  abstract send(request: HttpRequest): Promise<HttpResponse>;
}

/** A second way, for the requests that obtain tokens: no hook that needs a token is on it. */
export abstract class HttpAuthenticationClient extends HttpClient {}
