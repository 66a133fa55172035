import type { HttpRequest, HttpResponse } from './HttpRequest';

export interface Tokens {
  accessToken: string;
  refreshToken: string;
}

/** Where the tokens of the signed-in agent are. */
export abstract class HttpAuthorizationProvider {
  abstract getAccessToken(): string | undefined;
  abstract onRefresh(): Promise<Tokens | undefined>;
  abstract onRefreshed(accessToken: string, refreshToken: string): void;
  abstract onInvalidate(): void;
}

/** Takes part in setting up a request. What the request says itself stands. */
export abstract class OnInit {
  abstract init(request: HttpRequest): void;

  static setHeader(request: HttpRequest, name: string, value: string) {
    request.headers[name] ??= value;
  }

  static setSearchParam(request: HttpRequest, name: string, value: string) {
    request.searchParams[name] ??= value;
  }
}

/** Puts the authorization on a request. */
export abstract class OnAuthorizationBeforeRequest {
  abstract beforeRequest(request: HttpRequest): void;
}

/** Answers a refused token. Returns whether the request may be sent once more. */
export abstract class OnAuthorizationRefreshAfterResponse {
  abstract afterResponse(request: Pick<HttpRequest, 'headers'>): Promise<boolean>;
}

/** Turns a failed request into the failure that its caller sees. */
export abstract class OnBeforeError {
  abstract beforeError(cause: HttpResponse | Error): Error;
}
