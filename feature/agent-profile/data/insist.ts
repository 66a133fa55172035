import { ConnectionFailure, OfflineFailure } from '@core/http';
import { AgentScope, untilAnswered } from '@core/lifecycle';
import { UnclearFailure } from './UnclearFailure';

/**
 * Sends a change that only sets something until it is answered: it may arrive twice, and an agent who is
 * told that it was lost would not know what visitors see.
 */
export async function insist<Reply>(send: () => Promise<Reply>) {
  const isSameAgent = AgentScope.watch();
  let mayHaveArrived = false;
  const isUnanswered = (failure: unknown) => {
    if (!(failure instanceof ConnectionFailure)) return false;
    mayHaveArrived ||= !(failure instanceof OfflineFailure);
    return mayHaveArrived;
  };
  try {
    return await untilAnswered(send, (failure) => isUnanswered(failure) && isSameAgent());
  } catch (failure) {
    throw isUnanswered(failure) ? new UnclearFailure({ cause: failure, mayRepeat: true }) : failure;
  }
}
