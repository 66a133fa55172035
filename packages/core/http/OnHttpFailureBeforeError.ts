import { CloudflareFailure, ConnectionFailure, HttpFailure } from './failures';
import type { HttpResponse } from './HttpRequest';
import { OnBeforeError } from './hooks';

/**
 * The shield answers with a page of its own where the services answer with JSON. So does a service
 * that is down: only some statuses speak of a block by themselves.
 */
const isBlock = ({ status, headers }: HttpResponse) =>
  headers.get('cf-ray') !== null &&
  (headers.get('cf-mitigated') !== null ||
    ([403, 429].includes(status) && (headers.get('content-type') ?? '').startsWith('text/html')));

export class OnHttpFailureBeforeError extends OnBeforeError {
  beforeError(cause: HttpResponse | Error) {
    if (cause instanceof Error) return new ConnectionFailure({ cause });
    return isBlock(cause) ? new CloudflareFailure(cause) : new HttpFailure(cause);
  }
}
