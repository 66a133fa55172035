import type { Result } from '@core/result';
import type { Invoke, ObservableUseCase } from '@core/usecase';
import { type Atom, atom, type Getter } from 'jotai';
import { defer, merge, type Observable, Subject, switchMap, tap } from 'rxjs';
import { atomOfDraft } from './atomOfDraft';

type Run = (draftId: string, invoke: Invoke, get: Getter) => Observable<Result>;

/** The signal that has a field checked, with the check that it starts. */
export class Check extends Subject<Observable<Result> | undefined> {
  /** Runs whose outcome is known, and not shown at the field: the agent has not come to it yet. */
  readonly quiet = new Subject<Observable<Result>>();

  constructor(readonly run: Run) {
    super();
  }

  /** The field shows the outcome of this run; without one, a run of its own begins. */
  override next(running?: Observable<Result>) {
    super.next(running);
  }
}

/**
 * A check, and the atom with its newest outcome, by which the field shows its error. A field that
 * shows again with an error is checked again: what it depends on may have changed on another step.
 */
export function checkBy(run: Run) {
  const check = new Check(run);
  const resultAtom = atomOfDraft((...draft) => {
    let hasFailed = false;
    return defer(() => merge(hasFailed ? [undefined] : [], check)).pipe(
      switchMap((running) => running ?? run(...draft)),
      tap(({ status }) => {
        hasFailed = status === 'failure';
      }),
    );
  });
  return [check, resultAtom] as const;
}

/** The check of a validator that needs to know nothing but the draft. */
export const checkOf = (
  // biome-ignore lint/suspicious/noExplicitAny: the container fills the constructor, whatever it takes
  validator: new (...parameters: any[]) => ObservableUseCase<[draftId: string]>,
) => checkBy((draftId, invoke) => invoke(validator, draftId));

/** An atom through which a screen starts a check. */
export const triggerOf = (check: Check) =>
  atom(null, (_get, _set, _value?: unknown) => check.next());

/** Has fields checked again that were checked before: their errors follow what the agent types. */
export const recheck =
  (...fields: (readonly [Check, Atom<unknown>])[]) =>
  (get: Getter) => {
    for (const [check, resultAtom] of fields) if (get(resultAtom) !== undefined) check.next();
  };
