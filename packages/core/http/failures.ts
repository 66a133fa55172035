import type { HttpResponse } from './HttpRequest';
import { jsonOrText } from './jsonOrText';
import { withoutNulls } from './withoutNulls';

interface FailedResponse {
  status: number;
  headers: HttpResponse['headers'];
  /** The body, parsed where it is JSON. */
  responseData: unknown;
}

/** The service answered, but not with what was asked for. */
export class HttpFailure extends Error {
  override name = 'HttpFailure';
  readonly response: FailedResponse;

  constructor({ status, headers, text }: HttpResponse) {
    super(`The service answered with status ${status}.`);
    this.response = { status, headers, responseData: withoutNulls(jsonOrText(text)) };
  }
}

/** For a deletion: what is gone already would fail every new attempt. */
export function acceptGone(error: unknown) {
  if (!(error instanceof HttpFailure && error.response.status === 404)) throw error;
}

/** The shield in front of the services turned the request away. */
export class CloudflareFailure extends HttpFailure {
  override name = 'CloudflareFailure';
}

/** No answer came: the device is offline or the service out of reach. */
export class ConnectionFailure extends Error {
  override name = 'ConnectionFailure';

  constructor(options?: ErrorOptions) {
    super('The service cannot be reached.', options);
  }
}

/** The phone has no network, so that nothing was sent. */
export class OfflineFailure extends ConnectionFailure {
  override name = 'OfflineFailure';
}

/** What a request of the main shell fails with while the phone is offline. Nobody logs it. */
export const NO_INTERNET_ERROR = 'No Internet Connection';

/** The service refuses the access token, and there is no new one. */
export class UnauthorizedFailure extends Error {
  override name = 'UnauthorizedFailure';

  constructor() {
    super('The service refuses the access token.');
  }
}
