import type { Newest } from '@core/lifecycle';
import { logFailure } from '@vd/base/logging/logFailure';
import { NetworkService } from '@vd/base/network/NetworkService';
import { runInAction } from 'mobx';
import type { Progress } from './Progress';

interface Operation<Reply> {
  /** Completes "Error while ..." in the log; without it nothing is logged. */
  task?: string;
  send: () => Promise<Reply>;
  /** Writes the reply into the store. */
  show?: (reply: Reply) => void;
  fail?: (failure: unknown) => void;
  progress?: Pick<Progress, 'begin' | 'end'>;
  /** Numbers the requests for one thing: when they overlap, only the newest may write. */
  fetches?: Pick<Newest, 'begin'>;
}

/** Runs a request of a store to its end. Never rejects, but tells whether all went well. */
export const perform = <Reply>(operation: Operation<Reply>) =>
  // The stack names the operation only now, before the reply is waited for.
  run(operation, new Error());

async function run<Reply>(operation: Operation<Reply>, callSite: Error) {
  const { task, send, show, fail, progress, fetches } = operation;
  const isNewest = fetches?.begin() ?? (() => true);
  progress?.begin();
  try {
    const reply = await send();
    runInAction(() => {
      if (!isNewest()) return;
      progress?.end();
      show?.(reply);
    });
    return true;
  } catch (failure) {
    // The agent has logged out, or turned to something else: nothing has gone wrong.
    const isCancelled = NetworkService.isCancel(failure);
    if (task && !isCancelled) logFailure(task, failure, callSite);
    runInAction(() => {
      if (!isNewest()) return;
      progress?.end(failure);
      if (!isCancelled) fail?.(failure);
    });
    return false;
  }
}
