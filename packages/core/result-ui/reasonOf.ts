import { Config } from '@core/env';
import { CloudflareFailure, ConnectionFailure } from '@core/http';

const blocked =
  'Access to this app has been blocked by Cloudflare due to suspicious behavior. If you believe this block has been triggered in error, please share the Ray ID with us by emailing our customer support team at';

/** What the agent reads about a failure. A text of the caller's never hides a lost connection or a block. */
export function reasonOf(
  exception: unknown,
  ownReason?: (exception: unknown) => string | undefined,
) {
  if (exception instanceof ConnectionFailure) {
    return 'There seems to be a problem with your connection.';
  }
  if (exception instanceof CloudflareFailure) return `${blocked} ${Config.SUPPORT_EMAIL}`;
  return ownReason?.(exception) || 'Sorry, there seems to be an unexpected error.';
}
