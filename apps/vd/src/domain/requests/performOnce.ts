import { AgentScope, isAnswerLost, type Settlement, settle } from '@core/lifecycle';
import { forgetFailure } from '@vd/base/hooks/useOutcomes';
import { logFailure } from '@vd/base/logging/logFailure';
import { refusalOf } from '@vd/base/network/failures';

/** How long services take to show what they have just done, in milliseconds. */
export const settling = { time: 1500 };

interface Order<Reply> {
  /** Completes "Error while ..." in the log; without it nothing is logged. */
  task?: string;
  send: () => Promise<Reply>;
  /** Looks whether it has happened, when the answer got lost. Missing where nothing would show it. */
  wasDone?: () => Promise<boolean>;
}

/** What an agent is told instead of a failure, by the key of its text. */
const reasons = { refused: undefined, unsent: 'common.not_sent', unclear: 'common.unclear' };

/**
 * Sends what an agent pays for or cannot take back. Resolves with how it has ended, and with nothing once
 * the agent has left.
 */
export async function performOnce<Reply>({ task, send, wasDone }: Order<Reply>) {
  const callSite = new Error(); // names the operation
  const isSameAgent = AgentScope.watch();
  forgetFailure();
  const settlement: Settlement<Reply> = await settle({
    send,
    wasDone: async () => {
      await new Promise((resolve) => setTimeout(resolve, settling.time));
      return isSameAgent() && !!(await wasDone?.());
    },
  });
  if (!isSameAgent()) return undefined;
  if (settlement.outcome === 'done') return settlement;
  const { failure } = settlement;
  if (task) logFailure(task, failure, callSite);
  const outcome = !wasDone && isAnswerLost(failure) ? 'unclear' : settlement.outcome;
  // A service that has broken down may say something, too, but that decides nothing.
  const refusal = outcome === 'refused' ? refusalOf(failure) : {};
  return { outcome, failure, refusal, reason: reasons[outcome] };
}
