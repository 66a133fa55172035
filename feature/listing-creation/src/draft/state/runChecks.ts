import { atomWithObservable } from 'jotai/utils';
import {
  BehaviorSubject,
  defer,
  distinctUntilChanged,
  finalize,
  first,
  forkJoin,
  map,
  of,
  shareReplay,
  switchMap,
  timer,
} from 'rxjs';
import type { Check } from './checkOf';
import { endPauses } from './pauses';

/** How many runs have not ended. */
const running = new BehaviorSubject(0);

type Draft = Parameters<Check['run']>;

/** The outcomes of checks that run side by side. Each field shows its own, unless they are `quiet`. */
export const runChecks = (checks: readonly Check[], draft: Draft, isQuiet = false) =>
  defer(() => {
    endPauses();
    running.next(running.value + 1);
    const runs = checks.map((check) => {
      const run = check.run(...draft).pipe(shareReplay(1));
      if (isQuiet) check.quiet.next(run);
      else check.next(run);
      return run;
    });
    return forkJoin(runs).pipe(finalize(() => running.next(running.value - 1)));
  });

/** Calls back once all checks have ended: at once where none is running. */
export const whenChecked = (goOn: () => void) =>
  running.pipe(first((count) => count === 0)).subscribe(goOn);

/** In milliseconds. What takes no longer needs no sign of work. */
const unnoticed = 300;

/** Whether the agent waits for a check, as on a slow network. */
export const isCheckingAtom = atomWithObservable(
  () =>
    running.pipe(
      map((count) => count > 0),
      distinctUntilChanged(),
      switchMap((isRunning) => (isRunning ? timer(unnoticed).pipe(map(() => true)) : of(false))),
    ),
  { initialValue: false },
);
