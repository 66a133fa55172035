import { defer, forkJoin, shareReplay } from 'rxjs';
import type { Check } from './checkOf';
import { endPauses } from './pauses';

/** The outcomes of checks that run side by side. Each field shows its own. */
export const runChecks = (checks: readonly Check[], ...draft: Parameters<Check['run']>) =>
  defer(() => {
    endPauses();
    const runs = checks.map((check) => {
      const run = check.run(...draft).pipe(shareReplay(1));
      check.next(run);
      return run;
    });
    return forkJoin(runs);
  });
