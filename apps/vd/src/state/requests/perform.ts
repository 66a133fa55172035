import { logFailure } from '@vd/shell/logging';
import { RequestCancelled } from '@vd/shell/network';
import { runInAction } from 'mobx';

interface Operation<Reply> {
  /** Completes "Error while ..." in the log; without it nothing is logged. */
  task?: string;
  send: () => Promise<Reply>;
  /** Writes the reply into the store. */
  show?: (reply: Reply) => void;
  fail?: (failure: unknown) => void;
  /** Ends the loading state, after a success and after a failure alike. */
  end?: (failure?: unknown) => void;
  /** Of overlapping requests for one thing, only the newest may write. */
  isNewest?: () => boolean;
}

/** Runs a request of a store to its end. Never rejects, but tells whether all went well. */
export async function perform<Reply>(operation: Operation<Reply>) {
  const { task, send, show, fail, end, isNewest = () => true } = operation;
  try {
    const reply = await send();
    runInAction(() => {
      if (!isNewest()) return;
      show?.(reply);
      end?.();
    });
    return true;
  } catch (failure) {
    // The agent has logged out, or turned to something else.
    const isCancelled = failure instanceof RequestCancelled;
    if (task && !isCancelled) logFailure(task, failure);
    runInAction(() => {
      if (!isNewest()) return;
      if (!isCancelled) fail?.(failure);
      end?.(isCancelled ? undefined : failure);
    });
    return false;
  }
}
