import { ConnectionFailure, OfflineFailure } from '@core/http';
import { sendUntilAnswered } from '@core/lifecycle';
import { UnclearFailure } from './UnclearFailure';

/**
 * Sends a change that only sets something until it is answered: it may arrive twice, and an agent who is
 * told that it was lost would not know what visitors see.
 */
export const insist = <Reply>(send: () => Promise<Reply>) =>
  sendUntilAnswered(send).catch((cause: unknown) => {
    const isUnclear = cause instanceof ConnectionFailure && !(cause instanceof OfflineFailure);
    throw isUnclear ? new UnclearFailure({ cause, mayRepeat: true }) : cause;
  });
