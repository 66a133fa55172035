import { ConnectionFailure, OfflineFailure } from '@core/http/failures';
import { AgentScope } from './AgentScope';
import { untilAnswered } from './untilAnswered';

/**
 * For what does no harm twice. An agent who is offline from the start is told at once. Later, being
 * offline no longer means that nothing was sent, and the failure is that of the first request.
 */
export async function sendUntilAnswered<Reply>(send: () => Promise<Reply>) {
  const isSameAgent = AgentScope.watch();
  let lost: unknown;
  const mayAskAgain = (failure: unknown) => {
    if (!(failure instanceof OfflineFailure)) lost ??= failure;
    return lost !== undefined && failure instanceof ConnectionFailure && isSameAgent();
  };
  try {
    return await untilAnswered(send, mayAskAgain);
  } catch (failure) {
    throw failure instanceof OfflineFailure ? (lost ?? failure) : failure;
  }
}
