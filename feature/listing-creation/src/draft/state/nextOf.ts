import { atom } from 'jotai';
import { map, Subject, startWith, switchMap, tap } from 'rxjs';
import { atomOfDraft } from './atomOfDraft';
import type { Check } from './checkOf';
import { runChecks } from './runChecks';

/** Null has the step checked without a sign at its fields. */
export type GoOn = (() => void) | null;

/**
 * The way on from a step: the atom that asks for it, and the atom that is true when a check held
 * the agent back. Every field shows its own state; `goOn` is called once all is well, unless the
 * agent has asked again meanwhile. While the checks run, the second atom shows `meanwhile`, if given.
 */
export function nextOf(checks: readonly Check[], ...meanwhile: boolean[]) {
  const requests = new Subject<GoOn | undefined>();
  const actionAtom = atom(null, (_get, _set, goOn?: GoOn) => requests.next(goOn));
  const resultAtom = atomOfDraft((...draft) =>
    requests.pipe(
      switchMap((goOn) =>
        runChecks(checks, draft, goOn === null).pipe(
          map((results) => results.some(({ status }) => status === 'failure')),
          tap((isHeldBack) => isHeldBack || goOn?.()),
          startWith(...meanwhile),
        ),
      ),
    ),
  );
  return [actionAtom, resultAtom] as const;
}
