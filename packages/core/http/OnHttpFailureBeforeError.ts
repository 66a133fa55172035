import { CloudflareFailure, ConnectionFailure, HttpFailure } from './failures';
import type { HttpResponse } from './HttpRequest';
import { OnBeforeError } from './hooks';

/** The shield answers with a page of its own where the services answer with JSON. */
const isBlock = ({ status, headers }: HttpResponse) =>
  [403, 429, 503].includes(status) &&
  headers.get('cf-ray') !== null &&
  (headers.get('cf-mitigated') !== null ||
    (headers.get('content-type') ?? '').startsWith('text/html'));

export class OnHttpFailureBeforeError extends OnBeforeError {
  beforeError(cause: HttpResponse | Error) {
    if (cause instanceof Error) return new ConnectionFailure({ cause });
    return isBlock(cause) ? new CloudflareFailure(cause) : new HttpFailure(cause);
  }
}
