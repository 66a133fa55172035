import { ConnectionFailure, OfflineFailure } from '@core/http';
import { AgentScope, untilAnswered } from '@core/lifecycle';

/** For what does no harm twice. An agent who is offline from the start is told at once. */
export function sendUntilAnswered<Reply>(send: () => Promise<Reply>) {
  const isSameAgent = AgentScope.watch();
  let mayHaveArrived = false;
  return untilAnswered(send, (failure) => {
    mayHaveArrived ||= !(failure instanceof OfflineFailure);
    return mayHaveArrived && failure instanceof ConnectionFailure && isSameAgent();
  });
}
