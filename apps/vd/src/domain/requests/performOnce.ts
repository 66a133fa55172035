import { AgentScope, isAnswerLost, type Settlement, settle } from '@core/lifecycle';
import { forgetFailure } from '@vd/base/hooks/useOutcomes';
import { logFailure } from '@vd/base/logging/logFailure';
import { RequestFailure, refusalOf } from '@vd/base/network/failures';

/** How long services take to show what they have just done, in milliseconds. */
export const settling = { time: 1500 };

export interface Order<Reply> {
  /** Completes "Error while ..." in the log; without it nothing is logged. */
  task?: string;
  send: () => Promise<Reply>;
  /** Missing where every reply agrees. */
  isAgreed?: (reply: Reply) => boolean;
  /** Looks whether it has happened, when the answer got lost. Missing where nothing would show it. */
  wasDone?: () => Promise<boolean>;
  /**
   * Has a refusal looked after, too: the order may have come twice, or been made on another device. What
   * is there by then is done. What costs credits stays refused, as this order took none, but is `active`.
   * Not for a `wasDone` that sends the order again.
   */
  whenThere?: 'done' | 'active';
}

/** What an agent is told instead of a failure, by the key of its text. */
const reasons = { refused: undefined, unsent: 'common.not_sent', unclear: 'common.unclear' };

/** A reply that says no. The service is in order, and the log says nothing of it. */
class ReplyRefused extends RequestFailure {}

/**
 * Sends what an agent pays for or cannot take back. Resolves with how it has ended, and with nothing once
 * the agent has left.
 */
export async function performOnce<Reply>(order: Order<Reply>) {
  const { task, isAgreed, wasDone, whenThere } = order;
  const callSite = new Error(); // names the operation
  const isSameAgent = AgentScope.watch();
  forgetFailure();
  const settlement: Settlement<Reply> = await settle({
    async send() {
      const reply = await order.send();
      if (!isAgreed || isAgreed(reply)) return reply;
      throw new ReplyRefused('The service has refused.', { status: 200, data: reply });
    },
    wasDone:
      wasDone &&
      (async () => {
        await new Promise((resolve) => setTimeout(resolve, settling.time));
        return isSameAgent() && (await wasDone());
      }),
  });
  if (!isSameAgent()) return undefined;
  if (settlement.outcome === 'done') return settlement;
  const { failure, outcome } = settlement;
  const isThere =
    !!whenThere &&
    outcome === 'refused' &&
    !isAnswerLost(failure) &&
    !!(await wasDone?.().catch(() => false));
  if (!isSameAgent()) return undefined;
  if (isThere && whenThere === 'done') return { outcome: whenThere, reply: undefined };

  if (task && !(failure instanceof ReplyRefused)) logFailure(task, failure, callSite);
  // A service that has broken down may say something, too, but that decides nothing.
  const refusal = outcome === 'refused' ? refusalOf(failure) : {};
  const reason = isThere ? 'common.already_active' : reasons[outcome];
  return { outcome, isActive: isThere, failure, refusal, reason };
}
