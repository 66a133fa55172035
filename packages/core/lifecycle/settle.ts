import { NO_INTERNET_ERROR, OfflineFailure, UnauthorizedFailure } from '@core/http/failures';
import { AgentScope } from './AgentScope';
import { untilAnswered, wait } from './untilAnswered';

export type Settlement<Reply> =
  /** The reply is missing where its answer got lost, and the service did what was asked all the same. */
  | { outcome: 'done'; reply?: Reply }
  /** `unsent`: the phone is offline. `unclear`: nobody can tell, so nobody may order it again. */
  | { outcome: 'refused' | 'unsent' | 'unclear'; failure: unknown };

interface Order<Reply> {
  send: () => Promise<Reply>;
  /**
   * Looks whether it has happened. Asked when the answer got lost, and again until it is answered. Missing
   * where nothing would show it.
   */
  wasDone?: () => Promise<boolean>;
}

/** In milliseconds. Who has waited so long was not cut off: the service is slow. */
const patience = 20_000;
/** In milliseconds. How much longer a service is given that may still be at it. */
const respites = { usual: 4_000, slow: 10_000 };

/**
 * Sends what must not happen twice: an agent told of a failure orders it again. Never rejects.
 */
export async function settle<Reply>({ send, wasDone }: Order<Reply>): Promise<Settlement<Reply>> {
  const isSameAgent = AgentScope.watch();
  const begin = Date.now();
  try {
    return { outcome: 'done', reply: await send() };
  } catch (failure) {
    if (isUnsent(failure)) return { outcome: 'unsent', failure };
    if (!isAnswerLost(failure)) return { outcome: 'refused', failure };
    if (!wasDone) return { outcome: 'unclear', failure };
    const respite = respites[Date.now() - begin < patience ? 'usual' : 'slow'];
    const look = () => untilAnswered(wasDone, isSameAgent);
    try {
      if (await look()) return { outcome: 'done' };
      await wait(respite);
      const isDoneByNow = isSameAgent() && (await look());
      return isDoneByNow ? { outcome: 'done' } : { outcome: 'refused', failure };
    } catch {
      return { outcome: 'unclear', failure };
    }
  }
}

const isUnsent = (failure: unknown) =>
  failure === NO_INTERNET_ERROR || failure instanceof OfflineFailure;

interface Failure {
  response?: { status?: number };
  isRefused?: boolean;
}

/** The request went out and no service has answered it: what it asks for may have happened. */
export function isAnswerLost(failure: unknown) {
  if (failure instanceof UnauthorizedFailure) return false;
  const { response, isRefused }: Failure = Object(failure);
  if (isRefused || isUnsent(failure)) return false;
  return response?.status === undefined || response.status >= 500;
}
